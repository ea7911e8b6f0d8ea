import { api } from '@/core/config/api';

// Lets a test run in this edition. To be imported before all else: modules choose by edition when they load.
api.shortName = 'fennic';

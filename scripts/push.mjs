// Sends a push message to the browsers where a member is signed in:
//   npm run push -- chat_message
//   npm run push -- comment_post to=2 postId=7 "title=Theo Larkin"
//   npm run push -- article isTapped=true      (as if it had been tapped in the system's tray)
const [kind = '', ...fields] = process.argv.slice(2);
const server = `http://localhost:${process.env.PORT ?? 8081}`;

const body = { kind, ...Object.fromEntries(fields.map((field) => field.split(/=(.*)/s).slice(0, 2))) };
const reply = await fetch(`${server}/dev/push`, { method: 'POST', body: JSON.stringify(body) });
const { data, objectError } = await reply.json();
console.log(objectError ? objectError.errorDescription : `sent to ${data.devices} open pages`);
process.exitCode = objectError ? 1 : 0;

// The router keeps an address's parameters in a plain object, where one that is called `toString` crashes it.
// It reads the address as it loads, so this has to be done by an import before it.
const address = new URL(location.href);
const reserved = [...address.searchParams.keys()].filter((name) => name in Object.prototype);

for (const name of reserved) address.searchParams.delete(name);
if (reserved.length > 0) history.replaceState(history.state, '', address);

export {};

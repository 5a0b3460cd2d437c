using Wumbles;
using Wumbles.Desktop;

using var session = new Session();
using var window = new GameWindow(session);
Start.Game(session);
window.Run();

using Wumbles.Workshop;

return Commands.Run(args);

using Wumbles.Playground;

try
{
    return Commands.Run(Options.Parse(args));
}
catch (Exception exception) when (exception is ArgumentException or IOException or UnauthorizedAccessException or PlatformNotSupportedException)
{
    Console.Error.WriteLine(exception.Message);
    return 1;
}

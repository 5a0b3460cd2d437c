namespace Wumbles.Workshop.Sound;

public static class Folders
{
    public static string Content => Path.Combine(Project.Root, "content");
    public static string Sources => Path.Combine(Project.Root, "tools", "Workshop", "Sound");

    public static string Ogg(string key) => Path.Combine(Content, key + ".ogg");
}

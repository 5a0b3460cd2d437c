using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar;

/// <summary>The libraries that a place brings along, and those that it shares with others.</summary>
public sealed class LibrariesHolder : Singleton<LibrariesHolder>
{
    public IReadOnlyList<LibraryBase> Libraries { get; set; } = [];

    public IReadOnlyList<LibraryBase> SharedLibraries { get; set; } = [];

    /// <summary>The place's own come first.</summary>
    public bool TryGetLibrary(string libraryCategory, string uniqueId, [NotNullWhen(true)] out LibraryBase? library)
    {
        library = Libraries.Concat(SharedLibraries).FirstOrDefault(candidate => candidate.LibraryCategory == libraryCategory && candidate.UniqueId == uniqueId);
        return library != null;
    }
}

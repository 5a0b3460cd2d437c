/*
 * Keeps sound clips under the category "Audio", relying on its generic base for the rest.
 */
namespace Zudadezadar;

public sealed class AudioLibrary : GenericLibraryBase<SoundClip>
{
    public override string LibraryCategory => "Audio";
}

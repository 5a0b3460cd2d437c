/*
 * A library of clips under the category "SpineAnimations".
 */
namespace Zudadezadar;

public sealed class SpineAnimationsLibrary : GenericLibraryBase<Clip>
{
    public override string LibraryCategory => "SpineAnimations";
}

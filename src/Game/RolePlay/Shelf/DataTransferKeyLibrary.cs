namespace Zudadezadar;

/// <summary>Keys under which stages hand on what later ones need.</summary>
public sealed class DataTransferKeyLibrary : GenericLibraryBase<string>
{
    public override string LibraryCategory => "DataTransferKeys";
}

/*
 * Lets items of differently typed libraries be listed together.
 */
namespace Zudadezadar;

public interface ILibraryItem
{
    string ItemType { get; }
}

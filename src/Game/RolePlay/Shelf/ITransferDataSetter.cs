namespace Zudadezadar.Gameplay.Shared;

/// <summary>Hands on a value that is worked out when its moment comes.</summary>
public interface ITransferDataSetter
{
    void SetData();
}

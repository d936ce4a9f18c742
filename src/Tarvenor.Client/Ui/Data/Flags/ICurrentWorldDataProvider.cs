namespace Tarvenor.Ui.Data.Flags;

/// <summary>The world in which the player is.</summary>
public interface ICurrentWorldDataProvider
{
    string GetWorldDisplayName();
    int GetWorldNumericId();
    string GetWorldId();
}

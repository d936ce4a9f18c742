namespace Tarvenor.Ui.Data.Flags;

/// The world in which the player is.
public interface ICurrentWorldDataProvider
{
    string GetWorldDisplayName();
    int GetWorldNumericId();
    string GetWorldId();
}

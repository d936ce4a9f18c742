namespace Tarvenor.Model.Troops;

/// Trains and heals troops.
public interface ITroopService
{
    /// Asks the alliance.
    Promise RequestHealingHelp();
}

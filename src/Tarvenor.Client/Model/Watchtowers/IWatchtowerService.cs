namespace Tarvenor.Model.Watchtowers;

/// Asks the watchtower for prey.
public interface IWatchtowerService;

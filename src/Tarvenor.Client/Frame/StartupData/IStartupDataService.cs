namespace Tarvenor.Frame.StartupData;

/// The service "load": game definitions, and the player's whole state.
public interface IStartupDataService
{
    Promise<Resp.CurrentStartupHash> Hash();
    Promise<Resp.StaticStartupDataWithHash> Static();
    /// Holds back pushes until the state has arrived.
    Promise<Resp.DynamicStartupData> Current();
    /// As `Current`, but a state that is on its way already is not enough: pushes got lost after it was made.
    void Renew();
}

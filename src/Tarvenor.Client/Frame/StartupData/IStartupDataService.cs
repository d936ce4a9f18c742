namespace Tarvenor.Frame.StartupData;

/// <summary>The service "load": game definitions, and the player's whole state.</summary>
public interface IStartupDataService
{
    Promise<Resp.CurrentStartupHash> Hash();
    Promise<Resp.StaticStartupDataWithHash> Static();
    /// <summary>Holds back pushes until the state has arrived.</summary>
    Promise<Resp.DynamicStartupData> Current();
    /// <summary>As `Current`, but a state that is on its way already is not enough: pushes got lost after it was made.</summary>
    void Renew();
}

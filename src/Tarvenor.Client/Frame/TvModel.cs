using Tarvenor.Net;

namespace Tarvenor.Frame;

/// What every model can do: give back the messages that it no longer holds.
public abstract class TvModel
{
    [Inject] public IGameDataFactory GameDataFactory { get; set; }
    [Inject] public ResponseObjectPoolManager ResponseObjectPoolManager { get; set; }

    /// Nobody may use the message afterwards.
    public void RecycleResponseObject(object message) =>
        ResponseObjectPoolManager.RecycleObject(GameDataFactory.GetMessageType(message)!, message);
}

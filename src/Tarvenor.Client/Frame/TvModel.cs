using Tarvenor.Net;

namespace Tarvenor.Frame;

/// Base class for models. It returns messages that a model no longer holds to their pool.
public abstract class TvModel
{
    [Inject] public IGameDataFactory GameDataFactory { get; set; }
    [Inject] public ResponseObjectPoolManager ResponseObjectPoolManager { get; set; }

    /// The message must not be used afterwards.
    public void RecycleResponseObject(object message) =>
        ResponseObjectPoolManager.RecycleObject(GameDataFactory.GetMessageType(message)!, message);
}

using Tarvenor.Net;

namespace Tarvenor.Frame;

/// <summary>Base class for models. It returns messages that a model no longer holds to their pool.</summary>
public abstract class TvModel
{
    [Inject] public IGameDataFactory GameDataFactory { get; set; }
    [Inject] public ResponseObjectPoolManager ResponseObjectPoolManager { get; set; }

    /// <summary>The message must not be used afterwards.</summary>
    public void RecycleResponseObject(object message) =>
        ResponseObjectPoolManager.RecycleObject(GameDataFactory.GetMessageType(message)!, message);
}

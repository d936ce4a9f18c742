using Tarvenor.Net;

namespace Tarvenor.Model.DailyRewards;

/// Base class of the commands that take in what the server says about daily rewards.
public abstract class DailyRewardsDataReceivedCommand<T> : Command where T : class
{
    [Inject] public T Data { get; set; }
    [Inject] public ServerActionType ActionType { get; set; }
    [Inject] public DailyRewardsModel Model { get; set; }

    public override void Execute()
    {
        if (ActionType == ServerActionType.DELETE) Remove();
        else Update();
    }

    protected abstract void Update();

    protected virtual void Remove()
    {
    }
}

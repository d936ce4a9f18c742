namespace Tarvenor.Model.DailyRewards;

/// <summary>Base class of the commands that take in what the server says about daily rewards.</summary>
public abstract class DailyRewardsDataReceivedCommand<T> : ServerChangeCommand where T : class
{
    [Inject] public T Data { get; set; }
    [Inject] public DailyRewardsModel Model { get; set; }
}

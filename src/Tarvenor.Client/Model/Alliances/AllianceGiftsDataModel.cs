using Tarvenor.Frame;

namespace Tarvenor.Model.Alliances;

// STAND-IN(alliances): the model is filled at the login only; answers and pushes do not update it.
/// Gifts that members got for each other.
public sealed class AllianceGiftsDataModel : TvModel
{
    [Inject] public AllianceGiftsDataModelChangedSignal AllianceGiftsDataModelChangedSignal { get; set; }

    public int ClaimableGiftsCount { get; private set; }
    public int ExpiredGiftsCount { get; private set; }

    public void Initialize(int claimableGifts, int expiredGiftsCount)
    {
        ClaimableGiftsCount = claimableGifts;
        ExpiredGiftsCount = expiredGiftsCount;
        AllianceGiftsDataModelChangedSignal.Dispatch();
    }

    /// Forgets those that can no longer be claimed.
    public void CleanUpGifts() => Initialize(ClaimableGiftsCount, expiredGiftsCount: 0);

    public void Reset(bool dispatchEvent)
    {
        ClaimableGiftsCount = ExpiredGiftsCount = 0;
        if (dispatchEvent) AllianceGiftsDataModelChangedSignal.Dispatch();
    }
}

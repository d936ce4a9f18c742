using Tarvenor.Ui.Data.Powers;

namespace Tarvenor.Ui.Screens.Temples;

/// <summary>Decides which buttons a power offers.</summary>
public static class ResearchButtonsRule
{
    /// <param name="isAffordable">Alliance powers are paid by donations, so it does not count for them.</param>
    public static ResearchButtons For(DivinePowerState state, bool isAlliance, bool isAffordable)
    {
        var instant = state.HasFlag(DivinePowerState.CanInstantResearch) ? ResearchButtons.Instant : ResearchButtons.None;
        if (state.HasFlag(DivinePowerState.CanStartResearch))
            return instant | (isAlliance || isAffordable ? ResearchButtons.Research : ResearchButtons.BuyResources);
        if (state.HasFlag(DivinePowerState.LockedByLevel)) return isAlliance ? ResearchButtons.None : ResearchButtons.UpgradeBuilding;
        bool waitsForOther = (state & (DivinePowerState.OtherInResearch | DivinePowerState.LockedByDependency)) != 0;
        return waitsForOther ? instant | ResearchButtons.JumpToDivinePower : ResearchButtons.None;
    }
}

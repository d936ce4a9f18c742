using static Tarvenor.Vocabulary.UiTroopRestriction;

namespace Tarvenor.Ui.Screens.Troops;

/// <summary>Decides which controls the training page shows.</summary>
public static class TrainingControlsRule
{
    /// <param name="plain">The restriction of a timed order.</param>
    /// <param name="premium">The restriction of the same order when it is paid in ankhs.</param>
    public static TrainingControls For(UiTroopRestriction plain, UiTroopRestriction premium)
    {
        if (plain.HasFlag(DivinePowerNotYetActivated)) return TrainingControls.GoToTemple;
        if ((plain & (CannotBeProduced | BuildingLocked)) != 0) return TrainingControls.None;
        var shown = premium == None ? TrainingControls.Offer : TrainingControls.None;
        if (plain == None) shown |= TrainingControls.Train;
        if (plain == NotEnoughResources) shown |= TrainingControls.GetResources;
        if (plain.HasFlag(TooManyTasksActive)) shown |= TrainingControls.SpeedUpOther;
        return shown;
    }
}

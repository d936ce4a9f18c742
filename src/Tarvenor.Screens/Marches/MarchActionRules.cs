/*
 * Each method combines flags into one MarchActions value from its arguments alone. More and GoTo
 * are in every result.
 */
using static Tarvenor.Ui.Screens.Marches.MarchActions;

namespace Tarvenor.Ui.Screens.Marches;

/// <summary>Which actions a march offers.</summary>
public static class MarchActionRules
{
    public static MarchActions OfOwn(UiMarchType type, UiMarchStatus status, bool isRallyWaiting)
    {
        const MarchActions always = More | GoTo;
        // Returns early, so an occupying march gets no Boost, whatever its status.
        if (type == UiMarchType.Occupying) return always | Recall;
        if (type == UiMarchType.RallyAttack) return always;
        // Rally support can turn back only while the rally waits. Waiting and stationed, it gets
        // More, GoTo and Recall: 1 + 2 + 32 = 35.
        bool isRecallable = type is not (UiMarchType.Returning or UiMarchType.ReturningEspionage) && (type != UiMarchType.RallySupport || isRallyWaiting);
        return always | (status != UiMarchStatus.Stationed ? Boost : None) | (isRecallable ? Recall : None);
    }

    public static MarchActions OfAttack(bool isIgnored, bool targetsPlayerCity) =>
        More | GoTo | (isIgnored ? None : Ignore) | (targetsPlayerCity ? Shield : None);

    /// <summary>Reinforcements can be sent home once they have arrived.</summary>
    public static MarchActions OfFriend(bool hasArrivedToHelp) => More | GoTo | (hasArrivedToHelp ? Recall : None);
}

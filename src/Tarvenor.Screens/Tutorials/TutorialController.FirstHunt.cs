using Tarvenor.Tutorial;
using Tarvenor.Ui.Framework.Views;
using static Tarvenor.Model.Notifications.NotificationModel.UiNotificationType;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>Lets the player see how his first hunt ends before the speaker asks for his name.</summary>
public sealed partial class TutorialController
{
    /// <summary>He is free meanwhile, but the speaker must come back even if the end of the march is never told.</summary>
    const float LONGEST_HUNT_SECONDS = 60;

    float m_huntSeconds;

    /// <summary>True on the map until the fight is over and its news were shown, and then while he has a window open: it may be the report.</summary>
    bool IsHuntWatched()
    {
        if (TutorialModel.GetCurrentStep()?.id != TutorialStepNames.ASK_NAME || !ApplicationModel.OnMap) return false;
        bool isLooking = UiView.DialogManager is { HasOpenDialogs: true } || UiView.OverlayStack is { IsEmpty: false } || ApplicationModel.OnStrategicMap;
        if (m_isStepDue && isLooking) return true;
        if ((m_huntSeconds += Time.Delta) > LONGEST_HUNT_SECONDS) return false;
        return Triggers.MapTasks.HasTask            // on the way to a beast that he has chosen, whose card opens there
            || UiView.Data.ExtendedMarchDataProvider.HasMarchOfType(UiMarchType.MonsterAttack)
            || View.m_news is { } news && (news.HasNotification(MarchAttackedMonster) || news.HasNotification(LootFound));
    }
}

using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Screens.Guardians;
using Tarvenor.Ui.Screens.Troops;
using Tarvenor.Ui.Screens.Watchtowers;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Lists;
using static Tarvenor.Core.StringExtensions;

namespace Tarvenor.Ui.Screens.Tutorials;

/// <summary>What the player may click instead of the control at which the arrow points, because it plainly does what the speaker asks for.
/// Such a click completes the running step, and also the following ones if it does what they ask for.</summary>
public sealed partial class TutorialView
{
    /// <summary>The control below the pointer, and the number of steps that a click on it completes.</summary>
    Button? m_otherWay;
    int m_stepsOfOtherWay;

    /// <summary>Returns whether the player may use this control, although the arrow points elsewhere.</summary>
    bool IsOtherWay(SceneObject control)
    {
        var button = control.GetInParents<Button>();
        if (button != m_otherWay.OrNone()) FollowOtherWay(button);
        if (m_stepsOfOtherWay == 0) return IsHarmless(control);
        return !(button!.Get<UiButton>() is { m_isSubmitButton: true } && UiManager.WaitingForServiceResponse);
    }

    /// <summary>The player chooses how many troops, or looks at the guardian before he summons it.</summary>
    static bool IsHarmless(SceneObject control) =>
        control.GetInParents<AmountPart>() != null || control.GetInParents<UiGuardianQuickSelectionEntry>()?.Selectable == true;

    void FollowOtherWay(Button? button)
    {
        m_otherWay.OrNone()?.Clicked -= OnOtherWayClicked;
        m_otherWay = button;
        m_stepsOfOtherWay = button != null ? CountStepsDoneBy(button.SceneObject) : 0;
        if (m_stepsOfOtherWay > 0) button!.Clicked += OnOtherWayClicked;
    }

    void OnOtherWayClicked()
    {
        int steps = m_stepsOfOtherWay;
        FollowOtherWay(null);
        for (; steps > 0; steps--) TutorialStepCompletedSignal.Dispatch();
    }

    /// <summary>A player who clicks in vain hears it, and sees where he can click.</summary>
    void OnMissed()
    {
        if (m_touchNotifier.IsActiveAndEnabled) return;         // any click leads on
        GameSounds.Play(GameSound.Refused);
        m_tutorialIndicator.Stress();
    }

    /// <summary>Looks through the steps from the running one on, as long as each of them asks for a click on a control.</summary>
    int CountStepsDoneBy(SceneObject button)
    {
        if (TutorialModel.CurrentBlock is not { } block || TutorialModel.GetCurrentStep() is not { } current) return 0;
        int first = block.steps.IndexOf(current);
        for (int i = first; i < block.steps.Count && block.steps[i].userAction is { } asked; i++)
        {
            if (!asked.action.OrdinalCompareIgnoreCase(nameof(TutorialActionEnum.UserSelectButton))) return 0;
            if (IsAskedFor(asked, button)) return i - first + 1;
            if (!CanBeLeftOut(asked.Text(0))) return 0;
        }
        return 0;
    }

    bool IsAskedFor(Resp.TutorialAction asked, SceneObject button)
    {
        string id = asked.Text(0);
        if (button.GetInParents<UiGuardianQuickSelectionEntry>() is { } card)
            return button == card.m_canSummonButton.SceneObject && card.GuardianNameString.OrdinalCompareIgnoreCase(id);
        if (GetButton(asked.@params)?.GetInChildren<Button>()?.SceneObject is not { } wanted) return false;
        if (button.GetInParents<UiAffairsProposedTargetsListEntry>() != null && wanted.GetInParents<UiAffairsProposedTargetsListEntry>() != null)
            return IsUseful(button);            // a click on the row does the same as the button in it
        return button == wanted || !NamesOneThing(id) && IsInAnotherRow(button, wanted) && IsUseful(button);
    }

    /// <summary>A building can only be built after it has been chosen.</summary>
    bool CanBeLeftOut(string id) => !StartsWith(id, "buildingtype_") || GetBuildingTypeEntry(id) is { } entry && entry == GetChosenBuilding();

    static bool NamesOneThing(string id) => StartsWith(id, "buildingtype_") || StartsWith(id, GUARDIAN) && !id.OrdinalCompareIgnoreCase("monster_attack_btn");

    /// <summary>True for the same control in two rows of one list.</summary>
    static bool IsInAnotherRow(SceneObject a, SceneObject b) =>
        a.Name == b.Name && a.GetInParents<UiListEntry>() is { } row && b.GetInParents<UiListEntry>() is { } other && row != other && row.List == other.List;

    static bool IsUseful(SceneObject inRow) => inRow.GetInParents<UiListEntry>() switch
    {
        UiTroopEntry troops => !troops.m_row.Closed,
        UiAffairsProposedTargetsListEntry target => SelectionModel.SelectedWatchtowerMode != WmEntityType.FarmingGround
            || s_gathered.Contains(target.FarmingGroundType),
        _ => true,
    };
}

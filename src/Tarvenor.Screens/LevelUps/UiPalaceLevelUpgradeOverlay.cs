/*
 * Fills the palace celebration from the current palace level and handles what follows when it
 * closes. UpdateContent works out the unlocks and rewards anew each time, and OnFirstFrame
 * registers it for changes of building data. The button only asks the overlay stack to close the
 * overlay, and OnClosed runs when the fade-out has finished.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Prefs;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Buildings;
using Tarvenor.Ui.Screens.Rewards;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.LevelUps;

/// <summary>Celebrates a new palace level: the buildings that it unlocks, the higher limits, and its rewards, which the server has granted already.</summary>
public sealed class UiPalaceLevelUpgradeOverlay : UiServerDrivenView
{
    const int PALACE_LEVEL_FOR_APP_RATING = 8;

    [Inject] public ApplicationModel Application { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public ITvPlayerPrefs TvPlayerPrefs { get; set; }

    [Authored] public Text m_level;
    /// <summary>Each stands in a group with its headline.</summary>
    [Authored] public Text m_newBuildingText, m_newLimitsText;
    [Authored] public UiRewardList m_rewards;
    [Authored] public UiButton m_closeButton;

    /// <summary>
    /// Read from the data on each use, so the texts, the rewards and the check in OnClosed follow
    /// the level of that moment.
    /// </summary>
    static int Level => Data.BuildingDataProvider.GetPalaceLevel();

    public SceneObject GetConfirmButton() => m_closeButton.SceneObject;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var unlocks = PalaceUnlocks.At(Data.BuildingDataProvider, Level).OrderBy(unlock => unlock.Type).ToList();
        m_level.Value = UiTextTools.Fill("base.label.level_x", Level);
        // An unlock with Now at 1 is the first building of its type, so it is listed by name
        // alone.
        ShowList(m_newBuildingText, unlocks.Where(unlock => unlock.Now == 1).Select(unlock => UiTextTools.GetBuildingName(unlock.Type)));
        // Further ones are listed with the increase: Before = 1 and Now = 3 gives the building's
        // name and "+2".
        ShowList(m_newLimitsText,
            unlocks.Where(unlock => unlock.Now > 1).Select(unlock => $"{UiTextTools.GetBuildingName(unlock.Type)} +{unlock.Now - unlock.Before}"));

        // No rewards for this level, whether null or empty, hides the reward list and makes the
        // button say OK instead of claim.
        var rewards = Data.StartupDataModel.GetPalaceRewards(Level) ?? [];
        m_rewards.SceneObject.SetActive(rewards.Count > 0);
        if (rewards.Count > 0) m_rewards.SetRewards(rewards);
        m_closeButton.Get<ButtonPart>()!.Caption!.Value = UiTextTools.Localize(rewards.Count > 0 ? "base.ui.claim" : "base.ui.OK");
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_closeButton.SetClickCallback(_ =>
        {
            OverlayStack?.Close(OverlayType.PalaceUpgrade, immediate: false);
            return true;
        });
        Get<UiOverlay>()!.FadeOutFinishedListeners += OnClosed;
        UpdateEventType(UiLogicEventType.BuildingData);
    }

    protected override void AddListeners()
    {
        GameSounds.Play(GameSound.LevelUp);
        // Registered and removed together with the listeners, so the overlay stack does not keep
        // the animator of a closed overlay.
        OverlayStack?.AddFlashAnimator(m_closeButton.Get<Animator>()!);
    }

    protected override void RemoveListeners() => OverlayStack?.RemoveFlashAnimator(m_closeButton.Get<Animator>()!);

    /// <summary>Not in the button, because Escape closes the overlay without it.</summary>
    void OnClosed(UiOpenCloseAnimator overlay)
    {
        if (!Application.InsideCity) SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT);
        // Asks only at exactly level 8, with the feature flag on and no earlier rating, so closing
        // the overlay at level 9 does not ask.
        if (Data.FeatureFlagDataProvider.AppRating() && !TvPlayerPrefs.AlreadyRated && Level == PALACE_LEVEL_FOR_APP_RATING) MessageBoxTools.ShowRating();
    }

    static void ShowList(Text text, IEnumerable<string> names)
    {
        text.Value = string.Join(", ", names);
        // The parent is the group with the headline, so an empty list leaves no headline behind.
        text.Transform.Parent!.SceneObject.SetActive(text.Value != "");
    }
}

/*
 * Works out which single action is open for the selected guardian and shows the buttons to match.
 * UpdateContent refreshes the panel, and ShowButtons feeds material counts into
 * GetPossibleUserAction. Evolving and summoning share Grow: with a celebration and the right
 * figure on the stage, the figure is prepared first and Celebrate sends the order from its
 * callback; otherwise the order goes out directly with a sound. Hunting leaves a task in the
 * shared task model, which opens the watchtower on the world map.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Screens.GuardianStages;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>Adds the guardian's material and the one thing that the player can do next: summon it, let it evolve, hunt its kind or get more material.</summary>
public sealed class UiSelectedGuardianBaseInfoWithMaterial : UiSelectedGuardianBaseInfo
{
    public enum PossibleUserAction
    {
        None = 0,
        Evolve = 1,
        Summon = 2,
        Hunt = 3,
    }

    [Inject] public GuardianOrders Orders { get; set; }
    [Inject] public GuardianMaterialSource MaterialSource { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public WmRunAutomatedTasksSignal RunAutomatedTasksSignal { get; set; }
    [Inject] public WmAutomatedTaskManagerModel AutomatedTaskManagerModel { get; set; }
    [Inject] public ApplicationModel ApplicationModel { get; set; }

    /// <summary>
    /// Null where a layout leaves the part out; UpdateContent then skips it.
    /// </summary>
    [Authored] public UiGuardianDecorator? m_materialDecorator, m_readyToEvolveDecorator;
    [Authored] public UiIcon? m_materialIcon;
    [Authored] public UiButton m_getMoreButton, m_evolveButton, m_summonButton, m_huntButton;
    /// <summary>The line of the four buttons, which is hidden while none of them is shown.</summary>
    [Authored] public SceneObject m_buttons;
    [Authored] public Image? m_typeImage;
    [Authored] public UiQualityColor? m_qualityColor;
    [Authored] public SceneObject? m_currentCityGuardianMsg;
    /// <summary>Celebrates the new or evolved guardian on the stage. Without a celebration, only a sound is played.</summary>
    [Authored] public UiGuardianEvolutionAnimationController? m_celebration;
    /// <summary>The guardian's roles.</summary>
    [Authored] public GuardianPurposeListComponent? m_guardianPurposeList;

    public UiButton SummonButton => m_summonButton;
    public SceneObject? MaterialIcon => m_materialIcon?.SceneObject;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        int owner = m_selectedGuardian.m_owner;
        m_materialDecorator?.Apply(GuardianId, owner);
        m_readyToEvolveDecorator?.Apply(GuardianId, owner);
        m_materialIcon?.SetMaterialByMonsterType(GuardianId);
        m_typeImage?.ShowGuardianType(GuardianId);
        m_qualityColor?.SetGuardianRarity((int)Guardians.GetGuardianRarity(GuardianId), forceUpdate: true);
        // Shown only for the player's own guardian, so another player's never gets the message.
        m_currentCityGuardianMsg?.SetActive(IsOwn && Guardians.IsOwnCityGuardian(GuardianId));
        ShowPurposes();
        ShowButtons();
    }

    /// <summary>
    /// Static and fed through parameters, so the choice depends only on these and on the guardian's
    /// state. A guardian of someone else gives None before anything else is looked at.
    /// </summary>
    public static PossibleUserAction GetPossibleUserAction(long uniqueId, bool isOwn, bool canEvolve, int requiredMaterial, int ownedMaterial, bool isHuntable)
    {
        if (!isOwn) return PossibleUserAction.None;
        // Hunting is offered only for missing material: 50 required and 20 owned gives Hunt if the
        // guardian is huntable. A requirement of -1 with 0 owned gives None, as nothing is
        // missing.
        if (!canEvolve) return requiredMaterial > ownedMaterial && isHuntable ? PossibleUserAction.Hunt : PossibleUserAction.None;
        return Guardians.GetState(uniqueId) switch
        {
            UiGuardianState.Summoned => PossibleUserAction.Evolve,
            UiGuardianState.NotSummoned => PossibleUserAction.Summon,
            _ => PossibleUserAction.None,
        };
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_evolveButton.SetClickCallback(OnEvolveClicked);
        m_summonButton.SetClickCallback(OnSummonClicked);
        m_huntButton.SetClickCallback(OnHuntClicked);
        m_getMoreButton.SetClickCallback(OnGetMoreClicked);
    }

    void ShowPurposes()
    {
        var rarity = Guardians.GetGuardianRarity(GuardianId);
        bool isPremium = Guardians.IsPremiumGuardian(GuardianId);
        m_guardianPurposeList?.SetContent([.. Guardians.GetGuardianPurposes(GuardianId).Select(id => new GuardianPurpose(id, rarity, isPremium))]);
    }

    void ShowButtons()
    {
        // A negative requirement means that growing is impossible, so canEvolve tests for it
        // first; otherwise 0 owned would satisfy -1.
        int required = Guardians.GetRequiredMaterial(UniqueId, GuardianId), owned = Guardians.GetOwnedMaterial(GuardianId);
        bool canEvolve = required >= 0 && owned >= required, isCrafting = Data.FeatureFlagDataProvider.IsCraftingEnabled();
        var action = GetPossibleUserAction(UniqueId, IsOwn, canEvolve, required, owned, Guardians.IsHuntable(GuardianId));
        // Having enough material covers both cases; the guardian's state has already decided
        // between evolving and summoning.
        bool canGrow = action is PossibleUserAction.Evolve or PossibleUserAction.Summon;
        m_evolveButton.SceneObject.SetActive(action == PossibleUserAction.Evolve);
        m_summonButton.SceneObject.SetActive(action == PossibleUserAction.Summon);
        // With crafting enabled the hunt button stays hidden even if Hunt is the action, so the
        // line below it depends on the button's own state, not on the action.
        m_huntButton.SceneObject.SetActive(action == PossibleUserAction.Hunt && !isCrafting);
        // With crafting enabled this button gives way to evolve or summon. With crafting disabled
        // it can stand beside them.
        m_getMoreButton.SceneObject.SetActive(MaterialSource.Exists && !(canGrow && isCrafting));
        // Has to come after the buttons are set, because it reads their active state.
        m_buttons.SetActive(canGrow || m_huntButton.SceneObject.ActiveSelf || m_getMoreButton.SceneObject.ActiveSelf);
        // Both buttons get the same key, made from the guardian, so they follow the same order.
        m_evolveButton.SetOrder(GuardianOrders.KeyOf(GuardianId));
        m_summonButton.SetOrder(GuardianOrders.KeyOf(GuardianId));
    }

    bool OnEvolveClicked(UiButton button) => Grow(evolve: true);
    bool OnSummonClicked(UiButton button) => Grow(evolve: false);

    /// <summary>Loads the figure on the stage first, so that the cutscene does not wait for its model.</summary>
    bool Grow(bool evolve)
    {
        // A running celebration blocks another click, so that no second order is started during
        // it.
        if (m_selectedGuardian.IsNull || m_celebration is { IsRunning: true }) return false;
        string guardianId = GuardianId;
        // The stage may be empty or still hold another guardian's figure. There is then nothing
        // fitting to animate, and the order is sent at once.
        if (m_celebration == null || SelectionModel.SelectedGuardianView is not { } figure || figure.GuardianId != guardianId)
            return SendOrder(guardianId, evolve, () => GameSounds.Play(GameSound.LevelUp));
        // The order is not sent yet when this method returns; that happens in the callback. The id
        // was copied to a local, so a change of selection in between does not redirect it.
        if (evolve) figure.Evolve(_ => Celebrate(figure, guardianId, evolve));
        else figure.Summon(_ => Celebrate(figure, guardianId, evolve));
        return true;
    }

    /// <summary>Starts the celebration, and stops it if the order is refused or lost.</summary>
    void Celebrate(Guardian3DView figure, string guardianId, bool evolve)
    {
        var celebration = m_celebration!;
        // Checked again because time may have passed since the click. If the celebration has
        // started or been switched off by now, neither the order nor the animation follows.
        if (celebration.IsRunning || !celebration.IsActiveAndEnabled) return;
        // Plays only if SendOrder returns true. Confirm runs on success, and the last callback
        // undoes the display on failure.
        if (SendOrder(guardianId, evolve, celebration.Confirm, () =>
        {
            celebration.Stop(restore: true);
            // The answer can arrive late, so the figure is refreshed only if it is still
            // initialized.
            if (figure.Initialized) figure.Update();
        })) celebration.PlayEvolveOrSummon(evolve);
    }

    /// <summary>
    /// Gives both orders one shape. The failure argument is dropped, and without a failure callback
    /// nothing happens on refusal.
    /// </summary>
    bool SendOrder(string guardianId, bool evolve, Action done, Action? failed = null) => evolve
        ? Orders.Evolve(guardianId, done, _ => failed?.Invoke())
        : Orders.Summon(guardianId, done, _ => failed?.Invoke());

    bool OnHuntClicked(UiButton button)
    {
        SelectionModel.SelectedWatchtowerMode = WmEntityType.Monster;
        // Stored before either branch, since both rely on the task being in the model: on the map
        // it is started by the signal, from elsewhere it waits there while the scene changes.
        AutomatedTaskManagerModel.Task = AutomatedTaskManagerModel.CreateOpenDialogTask(DialogType.Watchtower);
        if (ApplicationModel.OnMap)
        {
            // Open dialogs are closed first, so that the watchtower does not open on top of them.
            DialogManager?.CloseAll(immediate: false);
            RunAutomatedTasksSignal.Dispatch();
        }
        else
        {
            SwitchSceneSignal.Dispatch(GameConfig.SCENE_WORLDMAP);
        }
        return true;
    }

    bool OnGetMoreClicked(UiButton button)
    {
        MaterialSource.Open();
        return true;
    }
}

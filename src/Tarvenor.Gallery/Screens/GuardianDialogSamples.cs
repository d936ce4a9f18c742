/*
 * Opens the guardian dialog for guardians in different states: in the city, not summoned,
 * captured, threatened, sacrificed or just evolved. GuardianDialogSample adds the captivity data
 * and selects the guardian that the virtual Guardian property names, so a subclass usually
 * overrides just that name. The samples for a tab call the base first and then set the tab in
 * GuardianViewModel. EvolvedGuardianSample instead adds a component to the open window, which
 * starts the celebration some frames later.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Screens.GuardianStages;

namespace Tarvenor.Gallery.Screens;

[Preview("Dialog.Guardian")]
class GuardianDialogSample : WindowSample<GuardianScene>
{
    protected virtual string Guardian => SampleGuardians.CITY_GUARDIAN;

    protected override void Choose()
    {
        // Added for all samples of this family, whichever guardian they show; the id selected next
        // decides which part of that data is seen.
        SampleGuardians.AddCaptivity();
        UiView.SelectionModel.SelectedGuardian = new(Guardian, UiView.Data.PlayerDataProvider.GetId());
    }
}

/// <summary>
/// Inherits everything, so this key shows the same scene and guardian as Dialog.Guardian.
/// </summary>
[Preview("Dialog.Guardian3DView")]
sealed class Guardian3DViewSample : GuardianDialogSample;

[SceneBuilder("Dialog.Guardian.NotSummoned")]
sealed class StatueSample : GuardianDialogSample
{
    protected override string Guardian => "MONSTER_HEALER_PHOENIX";
}

[SceneBuilder("Dialog.Guardian.Captured")]
sealed class CapturedGuardianSample : GuardianDialogSample
{
    protected override string Guardian => "MONSTER_SIEGE_MONKEY";
}

/// <summary>Its captor can sacrifice it now.</summary>
[SceneBuilder("Dialog.Guardian.Threatened")]
sealed class ThreatenedGuardianSample : GuardianDialogSample
{
    protected override string Guardian => "MONSTER_SIEGE_RHINO";
}

[SceneBuilder("Dialog.Guardian.Sacrificed")]
sealed class SacrificedGuardianSample : GuardianDialogSample
{
    protected override string Guardian => "MONSTER_ELEMENTAL_ICE_GENIE";
}

/// <summary>The bonuses of the guardian.</summary>
[SceneBuilder("Dialog.Guardian.Skills")]
sealed class GuardianSkillsSample : GuardianDialogSample
{
    protected override string Guardian => "MONSTER_ASSASSIN_CROCODILE";

    protected override void Choose()
    {
        base.Choose();
        // The tab is stored for one guardian, so the name must be the one the base has just
        // selected.
        Get<GuardianViewModel>().Set(GuardianViewState.OpenTab, UiGuardianTabType.Skills, Guardian);
    }
}

[SceneBuilder("Dialog.Guardian.Equipment")]
sealed class GuardianEquipmentSample : GuardianDialogSample
{
    protected override void Choose()
    {
        base.Choose();
        Get<GuardianViewModel>().Set(GuardianViewState.OpenTab, UiGuardianTabType.Equipment, Guardian);
    }
}

/// <summary>The celebration of a new star, once its cutscene is over.</summary>
[SceneBuilder("Dialog.Guardian.Evolved")]
sealed class EvolvedGuardianSample : GuardianDialogSample
{
    protected override void Act(SceneObject window) => window.Add<Celebrates>();

    /// <summary>After the dialog has chosen its guardian.</summary>
    sealed class Celebrates : Component
    {
        int m_frame;

        protected override void OnFrame()
        {
            // The counter rises before the test, so frames 1 to 59 return, the 60th goes on and
            // later ones return again. The celebration therefore starts once, about a second in at
            // 60 frames per second.
            if (++m_frame != 60) return;
            var celebration = this.GetInChildren<UiGuardianEvolutionAnimationController>()!;
            celebration.PlayEvolveOrSummon(evolve: true);
            // The animation is already playing when the order goes out, and Confirm is handed over
            // as the order's callback. The guardian is named directly, so it has to change along
            // with Guardian if this sample ever overrides that.
            Get<GuardianOrders>().Evolve(SampleGuardians.CITY_GUARDIAN, celebration.Confirm);
        }

        /// <summary>
        /// Hides the inherited Get, so that GuardianOrders comes from the binder of the root
        /// context and not from this component's object.
        /// </summary>
        static new T Get<T>() where T : class => Context.Root!.Binder.Get<T>();
    }
}

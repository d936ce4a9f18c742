/*
 * Carries out the two orders about a captive: release and sacrifice. Each starts at a button, asks
 * in the confirmation overlay, and sends its order only after the player agrees. A release first
 * moves the view to the player's city on the map; a sacrifice checks the daggers and burns the
 * figure before SendSacrifice gives the order. If that order fails, the figure and the buttons are
 * restored.
 */
using Tarvenor.CityScene.Guardians;
using Tarvenor.Model.Guardians;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Tasks;

namespace Tarvenor.Ui.Screens.Guardians;

/// <summary>The orders about the captive, each with its confirmation and its animation.</summary>
public sealed partial class UiEnemyGuardianCapturedInfo
{
    static readonly int s_dissolve = Shader.Id("_Dissolve");

    bool OpenSetFreeOverlay(UiButton button)
    {
        // The id is read now and kept for the callback, so the order concerns the captive that the
        // player was asked about, even if the selection changes meanwhile.
        long captive = UniqueId;
        m_confirmationOverlay.Open(UiGuardianActionConfirmationOverlay.State.SetFree, captive, _ => SetFree(captive));
        return true;
    }

    /// <summary>Releases the captive, and shows the player's city on the map while it leaves.</summary>
    bool SetFree(long captive)
    {
        // The captive is about to leave, so it is deselected before the jump.
        SelectionModel.SelectedGuardian = UniqueGuardianStruct.Null;
        var city = Data.CityDataProvider.PlayerCityPosition;
        MapJump.Run(AutomatedTaskManagerModel.CreateCoordTask(city.x, city.y, WmGridPointType.LowerLeft, useCameraOffset: false, keepCameraDistance: false)
            .Then(AutomatedTaskManagerModel.CreateProgrammableTask(() =>
            {
                // Runs as the second task, after the jump to the city, so that the captive does
                // not leave before the player can see it.
                Orders.SetFree(captive);
                return WmAutomatedTaskBase.TaskState.FinishedSuccessful;
            })));
        return true;
    }

    bool OpenSacrificeOverlay(UiButton button)
    {
        long captive = UniqueId;
        // The warning comes before the usual confirmation and does not replace it: both ways end
        // in AskForSacrifice.
        if (OverwritesAppliedModifiers())
        {
            MessageBox?.ShowInfo("base.guardians.overwriting_modifiers_warning_header", "base.guardians.overwriting_modifiers_warning", _ =>
            {
                AskForSacrifice(captive);
                return true;
            });
        }
        else
        {
            AskForSacrifice(captive);
        }
        return true;
    }

    void AskForSacrifice(long captive) =>
        m_confirmationOverlay.Open(UiGuardianActionConfirmationOverlay.State.Sacrifice, captive, _ => Sacrifice(captive));

    /// <summary>True if the boost of an earlier sacrifice has the same target as one of the captive's skills.</summary>
    bool OverwritesAppliedModifiers()
    {
        // If the guardian has no static data, the list is empty, nothing overlaps and no warning
        // appears.
        var skills = Data.StartupDataProvider.GetStaticGuardianDataById(GuardianId)?.skills ?? [];
        return Data.ModifierDataProvider.GetModifierBySource(Shr.ModifierSource.ModifierSource_SACRIFICED_GUARDIAN)
            .Exists(boost => skills.Exists(skill => skill.target == boost.appliesTo));
    }

    bool Sacrifice(long captive)
    {
        // Checked before the animation, so that no figure burns for an order the player cannot
        // pay. With a cost of 50, 49 daggers lead to the message and 50 are enough.
        if (Data.CityResourcesDataProvider.GetValue(UiResourceType.Daggers) < Guardians.GetSacrificeCost(captive))
        {
            MessageBox?.ShowInfo("base.guardians.no_daggers_header", "base.guardians.no_daggers_text", negative: true);
            return false;
        }
        // If no figure is shown, or it belongs to another guardian, there is nothing to burn and
        // the order is sent at once.
        if (SelectionModel.SelectedGuardianView is not { } figure || figure.UniqueId != captive) return SendSacrifice(captive, figure: null);
        GameSounds.Play(GameSound.GuardianBurns);
        // The order waits for the end of the animation, so this method returns true before
        // anything is sent.
        figure.Sacrifice(_ => SendSacrifice(captive, figure));
        ShowButtons();
        return true;
    }

    /// <summary>Shows the burnt figure again if the order is refused or lost.</summary>
    bool SendSacrifice(long captive, Guardian3DView? figure)
    {
        // The removal is a push message, which may arrive before or after the answer.
        GuardianRemovedSignal.AddOnce(OnRemoved);
        bool isSent = Orders.Sacrifice(captive, done: static () => GameSounds.Play(GameSound.Chime), failed: _ => Spare());
        // An order that was not sent at all is undone here; one that fails later is undone by the
        // failed callback.
        if (!isSent) Spare();
        return isSent;

        void OnRemoved(GuardianRemovedSignalData removed)
        {
            if (removed.Id == captive) GuardianSacrificedSignal.Dispatch(removed);
        }

        void Spare()
        {
            // Without this the listener would outlive the failed order and could report a later
            // removal of the same captive as a sacrifice.
            GuardianRemovedSignal.RemoveListener(OnRemoved);
            // Sets the dissolve effect back to 0, which makes the burnt figure whole again. There
            // is no figure if the order went out without animation.
            figure?.SetMaterialFloat(s_dissolve, 0);
            ShowButtons();
        }
    }
}

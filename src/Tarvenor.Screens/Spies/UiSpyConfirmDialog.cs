/*
 * Asks the player to confirm a spy march to the place selected on the map, and sends it.
 * UpdateContent finds the target through GetTarget, reads the cost and refreshes values and
 * buttons; OnFirstFrame registers it for the one-second update. Target id, coins and resource stay
 * in fields, from which CheckAndSend takes the order, so what is sent is what was last shown.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Net;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Screens.Spies;

/// <summary>Shows what spies to the selected place cost and how long they take, and sends them.</summary>
public sealed class UiSpyConfirmDialog : UiServerDrivenView
{
    /// <summary>
    /// The resource last registered as required in the StateModel. It is kept so that the entry can
    /// be set back to 0 when the type changes or the listeners are removed.
    /// </summary>
    UiResourceType m_resourceType = UiResourceType.Invalid;
    int m_coins;
    /// <summary>
    /// Besides an invalid target, -1 means that no target has been found yet since the dialog was
    /// opened.
    /// </summary>
    long m_targetId = -1;

    [Inject] public MarchOrders Orders { get; set; }

    [Authored] public Text m_target;
    [Authored] public CostPart m_cost, m_duration;
    [Authored] public UiButton m_btConfirm, m_btGoBack;
    [Authored] public UiOpenInventoryButton m_goToInventoryButton;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        var position = SelectionModel.SelectedMapPosition;
        var type = SelectionModel.SelectedWmEntityType;
        // Has to be read before the next statement overwrites the id. A change from 12 to -1
        // closes the dialog, while -1 from the start only disables the confirm button.
        bool wasThere = m_targetId != -1;
        (m_targetId, int level, m_target.Value) = GetTarget(type);
        if (wasThere && m_targetId == -1)
        {
            DialogManager?.CloseCurrent(DialogType.SetupSpy);
            MessageBoxTools.ShowTargetGone();
            return;
        }
        Data.MarchDataProvider.GetSpyCost(level, type, out m_coins, out var resource);
        // Runs while m_resourceType still holds the old type, whose requirement would otherwise
        // remain beside the new one.
        if (resource != m_resourceType) Data.StateModel.SetRequiredResource(m_resourceType, 0);
        m_resourceType = resource;
        Data.StateModel.SetRequiredResource(resource, m_coins);

        // IsAffordable is given no amount, so the cost has to be registered with
        // SetRequiredResource before this call.
        bool isAffordable = Data.StateModel.IsAffordable(resource);
        m_cost.Show(m_coins, (long)Data.CityResourcesDataProvider.GetValue(resource));
        m_duration.Show(UiTextTools.FormatRemainingTime(Data.MarchDataProvider.GetMarchDurationSecs(
            Data.MarchDataProvider.GetSpyMarchSpeed(), Data.CityDataProvider.GetDistanceFromPlayerCity(position.x, position.y)), twoParts: true));
        // Either the confirm button or the way to the inventory is visible. A visible confirm
        // button is still disabled without a target.
        m_btConfirm.SceneObject.SetActive(isAffordable);
        m_btConfirm.SetEnabled(m_targetId != -1);
        m_goToInventoryButton.SceneObject.SetActive(!isAffordable);
        if (!isAffordable) m_goToInventoryButton.SetResourceType(resource);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_btConfirm.SetClickCallback(_ => CheckAndSend());
        m_btConfirm.SetOrder(MarchOrders.SendKey);
        m_btGoBack.SetClickCallback(_ => DialogManager?.GoBack() ?? false);
        UpdateEventType(UiLogicEventType.OneSecondUpdate);
    }

    /// <summary>The target may also disappear while the player looks at another screen, such as the inventory for gold.</summary>
    protected override void AddListeners()
    {
        base.AddListeners();
        // On the way back from another screen the old id is kept, so UpdateContent notices a
        // target that has gone meanwhile. A fresh opening starts at -1, so that a target from an
        // earlier use is not reported as gone.
        if (DialogManager?.GoingBack != true) m_targetId = -1;
    }

    /// <summary>Another spy march has to ask again whether the player gives up his shield.</summary>
    protected override void RemoveListeners()
    {
        Data.StateModel.ShieldLossConfirmed = false;
        Data.StateModel.SetRequiredResource(m_resourceType, 0);
        base.RemoveListeners();
    }

    /// <summary>The id is -1 for what cannot be spied on, or is not there any more.</summary>
    static (long Id, int Level, string Name) GetTarget(WmEntityType type) => type switch
    {
        WmEntityType.City when Data.CityDataProvider.GetSelectedCity() is { } city =>
            (city.Id, city.PalaceLevel, UiTextTools.FormatPlayerName(city.AllianceTag, city.Name)),
        WmEntityType.FarmingGround when Data.FarmingGroundDataProvider.GetSelectedFarmingGround() is { IsOccupied: true } ground =>
            (ground.Id, ground.OccupierPalaceLevel, UiTextTools.FormatPlayerName(ground.AllianceTag, ground.Occupier)),
        WmEntityType.AllianceBuilding when Data.WmAllianceAreaOfInterestsDataProvider.GetSelectedEntity() is { } building =>
            (building.Id, building.Level, UiTextTools.FormatPlayerName(building.AllianceTag, UiTextTools.GetAllianceBuildingName(building.Type))),
        _ => (-1, -1, ""),
    };

    /// <summary>
    /// Runs on a click and again as the callback of the check below, so each condition is tested
    /// anew after the player has answered. False means that nothing was sent.
    /// </summary>
    bool CheckAndSend()
    {
        if (m_targetId == -1 || !MessageBoxTools.CheckIfAttackOrSpyIsPossible(_ => CheckAndSend(), Data)) return false;
        if (Data.ExtendedMarchDataProvider.IsMarchCountMaxReached())
        {
            MessageBoxTools.ShowMarchLimitReached();
            return false;
        }
        // The values are copied so that the order keeps those of this moment: later updates can
        // change the fields, and RemoveListeners resets ShieldLossConfirmed.
        var (id, type, coins, resource, shield) =
            (m_targetId, SelectionModel.SelectedWmEntityType, m_coins, m_resourceType, Data.StateModel.ShieldLossConfirmed);
        return Orders.Send(march => march.SendSpy(id, type, coins, resource, shield),
            done: WhileOpen(GameSound.MarchBegun, static () => DialogManager?.CloseCurrent(DialogType.SetupSpy)), OnFailed);
    }

    /// <summary>The player has already been told of a refusal, and of a lost answer.</summary>
    static void OnFailed(AnswerFailure failure)
    {
        // The message is left for failures that carry no Error, cannot have taken effect and are
        // not a logout. If MayBeDone is set, the spies may be on their way, and a text about
        // failure could be wrong.
        if (failure.Error != null || failure.MayBeDone || failure.Kind == AnswerFailureKind.LoggedOut) return;
        MessageBox?.ShowInfo("base.errors.headline", "base.errors.spysendfailed");
    }
}

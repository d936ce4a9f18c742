/*
 * Runs the city card: it fills the owner, distance and shield texts and switches the buttons.
 * UpdateContent is the way in for each data event; it works out one Relation and passes it to
 * ShowOwner and SetState, while a pure one-second tick only renews the shield. OnFirstFrame wires
 * the clicks and chooses the events to listen to. Clicks that lead to an army first record the
 * kind of march in SelectionModel and then dispatch SetupArmy, which carries no data itself.
 */
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Model.Reinforcements;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Boxes;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>The card of a city. Its buttons depend on whether the city is the player's own, allied or hostile.</summary>
public sealed class CityDialogView : UiServerDrivenView
{
    [Authored] public FacePart m_face;
    [Authored] public Text m_relation, m_distance, m_shield;
    [Authored]
    public UiButton m_buttonAttack, m_buttonRally, m_buttonSpy, m_buttonEnter,
        m_buttonObelisk, m_buttonPlayerProfile, m_buttonTrade, m_buttonReinforce;

    /// <summary>
    /// Set by CanReinforce once it has sent its request and cleared in AddListeners, so repeated
    /// refreshes do not ask the server again.
    /// </summary>
    bool m_reinforcementInfoRequested;

    [Inject] public UiSetupArmySignal SetupArmy { get; set; }
    [Inject] public UiSetupSpySignal SetupSpy { get; set; }
    [Inject] public SwitchSceneSignal SwitchSceneSignal { get; set; }
    [Inject] public UiUseObeliskSignal UseObeliskSignal { get; set; }
    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileByIdSignal { get; set; }
    [Inject] public UiOpenPlayerProfileByNameSignal OpenPlayerProfileByNameSignal { get; set; }
    [Inject] public RequestReinforcementInfoSignal RequestReinforcementInfoSignal { get; set; }

    static ICityDataProvider Cities => Data.CityDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The card leaves its content as it is when something other than a city is selected or the
        // city's data is missing.
        if (SelectionModel.SelectedWmEntityType != WmEntityType.City || Cities.GetSelectedCity() is not { } city) return;
        ShowShield(city);
        // Only the shield's remaining time changes with the clock. A value that combines the tick
        // with other events is not equal to OneSecondUpdate and gets the full refresh.
        if (updateType == OneSecondUpdate) return;
        // The player's own city is tested first, so it counts as Own whatever IsAlly would answer.
        var relation = Cities.IsPlayerCity ? Relation.Own : Cities.IsAlly() ? Relation.Ally : Relation.Hostile;
        ShowOwner(city, relation);
        SetState(relation);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buttonAttack.SetClickCallback(_ => IfAttackIsPossible(Attack));
        m_buttonRally.SetClickCallback(_ => IfAttackIsPossible(StartRally));
        // Passing a signal's Dispatch method binds the injected signal at this moment, so
        // injection must be complete before the first frame.
        m_buttonSpy.SetClickCallback(Always(SetupSpy.Dispatch));
        m_buttonEnter.SetClickCallback(Always(() => SwitchSceneSignal.Dispatch(GameConfig.SCENE_ORBIT)));
        m_buttonObelisk.SetClickCallback(Always(UseObeliskSignal.Dispatch));
        m_buttonTrade.SetClickCallback(Always(Trade));
        m_buttonReinforce.SetClickCallback(_ => Reinforce());
        m_buttonPlayerProfile.SetClickCallback(Always(OpenProfile));
        // The tick drives the shield countdown, and ReinforcementsData brings CanReinforce back
        // once the requested information has arrived.
        UpdateEventType(OneSecondUpdate | CityInformationData | ReinforcementsData | PlayerData | BuildingData);
    }

    protected override void AddListeners() => m_reinforcementInfoRequested = false;

    void ShowOwner(MapDataCity city, Relation relation)
    {
        m_face.Show($"avatar_{city.AvatarId}", Theme.Of(relation));
        m_relation.Color = Theme.Of(relation);
        m_relation.Value = UiTextTools.Localize(relation switch
        {
            Relation.Own => "base.map.own_city",
            Relation.Ally => "base.map.bookmarks_premade_name_allied_city",
            _ => "base.map.bookmarks_premade_name_enemy_city",
        });
        // The text's parent is the whole fact, so the caption disappears together with the
        // distance.
        m_distance.Transform.Parent!.SceneObject.SetActive(relation != Relation.Own);
        m_distance.Value = UiTextTools.FormatMapDistance(Cities.GetDistanceFromPlayerCity(city.Position.x, city.Position.y), withPostfix: true);
    }

    void ShowShield(MapDataCity city)
    {
        // With a shield until 1000 and a server time of 940, 60 remain and are shown; at 1000 the
        // result is 0 and the text is hidden. A shield that ended long ago gives a negative number
        // and is hidden too.
        long remaining = city.ShieldActiveUntil - Cities.ServerTime;
        m_shield.SceneObject.SetActive(remaining > 0);
        if (remaining > 0) m_shield.Value = UiTextTools.Fill("base.map.shield_for_x", UiTextTools.FormatRemainingTime(remaining, twoParts: true));
    }

    void SetState(Relation relation)
    {
        m_buttonEnter.SceneObject.SetActive(relation == Relation.Own);
        m_buttonObelisk.SceneObject.SetActive(relation == Relation.Own && !Data.BuildingDataProvider.IsLocked(UiBuildingType.Obelisk));
        m_buttonTrade.SceneObject.SetActive(relation == Relation.Ally);
        // CanReinforce may send a request, so the relation is tested first: for own and hostile
        // cities the call is never reached.
        m_buttonReinforce.SceneObject.SetActive(relation == Relation.Ally && CanReinforce(Cities.CityPlayerId));
        m_buttonAttack.SceneObject.SetActive(relation == Relation.Hostile);
        m_buttonSpy.SceneObject.SetActive(relation == Relation.Hostile);
        m_buttonRally.SceneObject.SetActive(relation == Relation.Hostile && Data.PlayerDataProvider.InAlliance());
    }

    /// <summary>The first call of each opening asks the server, whose answer refreshes the card.</summary>
    bool CanReinforce(int playerId)
    {
        // An invalid id leaves the flag untouched, so a later refresh with a valid id can still
        // send the request.
        if (playerId <= 0) return false;
        if (m_reinforcementInfoRequested) return Data.ReinforcementsDataProvider.CanReinforcePlayer(playerId);
        // Set before the dispatch, so a refresh set off during the dispatch would not send a
        // second request. The button stays hidden until a later refresh reads the provider's
        // answer.
        m_reinforcementInfoRequested = true;
        RequestReinforcementInfoSignal.Dispatch(playerId);
        return false;
    }

    void Attack()
    {
        SelectionModel.SelectPlainMarch();
        SetupArmy.Dispatch();
    }

    void StartRally()
    {
        SelectionModel.SelectNewRally(WmEntityType.City, Cities.CityId);
        SetupArmy.Dispatch();
    }

    static void Trade() => OverlayStack?.Push(OverlayType.Trade, null);

    bool Reinforce()
    {
        // Range is checked on the click, not in SetState, so the button is also visible for allied
        // cities that are too far away.
        if (!Data.WmMarchDataProvider.IsValidMarchDistance(Cities.SelectedCityPos))
        {
            MessageBoxTools.ShowOutOfMarchRange();
            return false;
        }
        SelectionModel.SelectPlainMarch();
        // Written after the plain march is selected and before the dispatch, because the army
        // setup gets its target from the selection and not from the signal.
        SelectionModel.ReinforcementsSelectionData.Set(
            Cities.CityPlayerId, Cities.CityId, Cities.SelectedCityPos, Cities.GetOccupantName(),
            Cities.GetAllianceTag(), Cities.GetAvatarId(), Cities.GetLevel());
        SetupArmy.Dispatch();
        return true;
    }

    void OpenProfile()
    {
        // The player's own id is at hand, while another player's profile is opened by the
        // occupant's name.
        if (Cities.IsPlayerCity) OpenPlayerProfileByIdSignal.Dispatch(Data.PlayerDataProvider.GetId());
        else OpenPlayerProfileByNameSignal.Dispatch(Cities.GetOccupantName());
    }

    /// <summary>The action also runs later, if the player agrees to give up his shield.</summary>
    static bool IfAttackIsPossible(Action action)
    {
        // Gives the action the bool result that a click needs. If the check passes, it runs at
        // once and the click returns true; if not, the && skips it, the click returns false, and
        // only the callback can still run it.
        bool Run()
        {
            action();
            return true;
        }
        return MessageBoxTools.CheckIfAttackOrSpyIsPossible(_ => Run(), Data) && Run();
    }

    static UiButton.CbClick Always(Action action) => _ =>
    {
        action();
        return true;
    };
}

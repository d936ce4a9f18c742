/*
 * Drives the card of the selected dungeon. Opening it, new dungeon data and a change of rallies
 * each request the apostates through Orders. UpdateContent refreshes the countdown each second and
 * the rest on other events, choosing the buttons by alliance and marching distance. The buttons
 * only open other dialogs: the attack itself starts from a row of the details list.
 */
using Tarvenor.Model.Dungeons;
using Tarvenor.Model.Rallies;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.MapCards;
using Tarvenor.Ui.Widgets.Buttons;
using static Tarvenor.Vocabulary.UiLogicEventType;

namespace Tarvenor.Ui.Screens.Dungeons;

/// <summary>The card of a dungeon. It requests the apostates, and leads to their list or, without an alliance, to the alliances.</summary>
public sealed class UiDungeonInfoDialog : UiServerDrivenView
{
    const string HINT_DUNGEON_KEY = "base.dungeons.dungeoninformationtext";

    [Authored] public UiWorldmapEntityImage m_image;
    [Authored] public UiButton m_buttonAttack, m_buttonJoinAlliance, m_buttonDetails;
    [Authored] public UiTimeFormatter m_time;
    [Authored] public Text m_hintContent;
    [Authored] public SceneObject m_outOfRange;

    [Inject] public DungeonOrders Orders { get; set; }
    [Inject] public RallyIdAddedOrRemoved RallyIdAddedOrRemoved { get; set; }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // The selection may have moved to another kind of entity, or the dungeon may be gone,
        // while events still arrive. The card then keeps its last content.
        if (SelectionModel.SelectedWmEntityType != WmEntityType.Dungeon || Data.DungeonDataProvider.GetSelectedDungeon() is not { } dungeon) return;
        m_time.RemainingSeconds = Data.DungeonDataProvider.GetRemainingDuration();
        // A plain tick moves only the countdown. The test is for equality, so a tick combined with
        // another flag still updates everything.
        if (updateType == OneSecondUpdate) return;

        // Limited to dungeon data, so that a change of the player's data refreshes the buttons
        // without another request.
        if ((updateType & DungeonData) != 0) Orders.RequestInfo(dungeon);
        bool inAlliance = Data.PlayerDataProvider.InAlliance();
        bool isInRange = Data.WmMarchDataProvider.IsValidMarchDistance(dungeon.Position);
        // A member in range sees only Attack. A member out of range sees Details and the range
        // notice, and a player without an alliance who is in range sees Details and Join.
        bool canAttack = inAlliance && isInRange;
        m_image.SetDungeonType(dungeon.LastApostate);
        m_hintContent.Value = UiTextTools.AddHintPrefix(UiTextTools.Localize(HINT_DUNGEON_KEY));
        m_buttonAttack.SceneObject.SetActive(canAttack);
        m_buttonDetails.SceneObject.SetActive(!canAttack);
        m_buttonJoinAlliance.SceneObject.SetActive(!inAlliance);
        m_outOfRange.SetActive(!isInRange);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_buttonAttack.SetClickCallback(_ => Open(DialogType.DungeonDetails));
        m_buttonDetails.SetClickCallback(_ => Open(DialogType.DungeonDetails));
        m_buttonJoinAlliance.SetClickCallback(_ => Open(DialogType.Alliances));
        UpdateEventType(OneSecondUpdate | PlayerData | DungeonData);
    }

    /// <summary>
    /// The handler is a named method, so that RemoveListeners can take off the same one.
    /// </summary>
    protected override void AddListeners()
    {
        RallyIdAddedOrRemoved.AddListener(OnRalliesChanged);
        Orders.RequestInfo(Data.DungeonDataProvider.GetSelectedDungeon());
    }

    protected override void RemoveListeners() => RallyIdAddedOrRemoved.RemoveListener(OnRalliesChanged);

    /// <summary>One that has ended may have killed an apostate. With the last one, the dungeon is gone.</summary>
    void OnRalliesChanged()
    {
        if (Data.DungeonDataProvider.GetSelectedDungeon() is { LastApostate: false } dungeon) Orders.RequestInfo(dungeon);
    }

    /// <summary>
    /// Gives the click callbacks their result: false if there is no dialog manager, otherwise what
    /// the manager returns.
    /// </summary>
    static bool Open(DialogType dialog) => DialogManager?.OpenByType(dialog, closeOthers: true, overrideAddToHistory: false) ?? false;
}

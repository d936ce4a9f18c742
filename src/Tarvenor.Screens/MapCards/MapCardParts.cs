using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Formatters;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Ui.Widgets.Values;

namespace Tarvenor.Ui.Screens.MapCards;

/// <summary>Builds the small widgets of the map cards.</summary>
static class MapCardParts
{
    /// <summary>A value below its caption. Returns the value's text; its parent is the whole fact.</summary>
    public static Text Fact(this SceneObject line, string key) => line.Pair(UiTextTools.Localize(key), "", Theme.Label, Theme.Value).Second;

    /// <summary>Small lines that read markup, such as the coloured prefix of a hint.</summary>
    public static Text HintLines(this SceneObject parent, int most = 2, string name = "Hint")
    {
        var hint = parent.Lines("", Theme.Small, most, name: name);
        hint.RichText = true;
        return hint;
    }

    /// <summary>Lets the text show a fact of the selected entity.</summary>
    public static UiWorldMapValue Showing(this Text text, UiWorldMapValue.DataType type, string prefix = "") => text.Add<UiWorldMapValue>(value =>
    {
        value.m_text = text;
        value.m_dataType = type;
        value.m_optionalValuePrefix = prefix;
    });

    public static UiWorldMapValue ShowingLevel(this Text text, UiWorldMapValue.DataType type) =>
        text.Showing(type, $"{UiTextTools.Localize("base.label.level")} ");

    /// <summary>Tells the alliance about the selected map entity, unless it gets another handler. Without an alliance it is hidden.</summary>
    public static UiShareButton ShareButton(this SceneObject line)
    {
        var group = line.Line(name: "Share");
        var button = group.Tool(Sign.Share).Add<UiButton>();
        return group.Add<UiShareButton>(share =>
        {
            share.m_button = button;
            share.m_canvasGroup = group.Add<CanvasGroup>();
        });
    }

    public static UiTimeFormatter AsTime(this Text text) => text.Add<UiTimeFormatter>(formatter => formatter.m_valueA = text);

    public static UiWorldmapEntityImage EntityImage(this SceneObject square, float size)
    {
        var dungeon = square.Icon("action/m_watchtowerModeDungeons", size).Transform.Parent!.SceneObject;
        var lastApostate = square.Icon("mail/DungeonWon", size).Transform.Parent!.SceneObject;
        var image = square.Add<UiWorldmapEntityImage>(i =>
        {
            i.m_dungeonIcon = dungeon;
            i.m_dungeonLastApostateIcon = lastApostate;
            i.m_guardianIcon = square.GameIcon(size);
            i.m_farmingGroundIcon = square.GameIcon(size);
            i.m_allianceBuildingIcon = square.GameIcon(size);
        });
        image.Clear();
        return image;
    }

    /// <summary>A line of small pictures with their amounts.</summary>
    public static UiPossibleLootList LootList(this SceneObject parent, float size)
    {
        var line = parent.Line(name: "Loot");
        var place = line.Line(Theme.Tight, name: "Reward");
        var icon = place.GameIcon(size);
        var amount = place.Text("", Theme.Strong, name: "Amount");
        place.Add<EmptyGraphic>();
        place.Add<Button>();
        var button = place.Add<UiButton>();
        var slot = place.Add<UiItemSlot>(s =>
        {
            s.m_icon = icon;
            s.m_itemCount = amount;
        });
        var entry = place.Add<UiPossibleLootListEntry>(e =>
        {
            e.m_itemSlot = slot;
            e.m_button = button;
        });
        return line.Add<UiPossibleLootList>(list => list.m_entry = entry);
    }
}

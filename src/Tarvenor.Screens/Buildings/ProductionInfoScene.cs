/*
 * Builds the widgets for production, upkeep, storage, protected amount and hints, then adds the
 * UiResourceBuilding component and hands it the references. AddView drives the work; Output and
 * Stock build the nested groups, and both rest on BarLine, which makes one line with a picture and
 * a bar. Each component gets its fields in the callback of its Add call, so the widgets must exist
 * before the component that refers to them.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Prices;

namespace Tarvenor.Ui.Screens.Buildings;

/// <summary>Builds the information panel of a building that produces or stores resources.</summary>
[SceneBuilder("Dialog.ProductionInfo")]
sealed class ProductionInfoScene : BuildingInfoScene
{
    protected override UiBuildingInfo AddView(SceneObject screen, SceneObject details, SceneObject values)
    {
        const float sign = 20;
        const int lines = 2, resources = 2;
        var production = values.Stat("", "", "resource/m_food");
        var upkeep = production.SceneObject.Sign(Sign.Up, Theme.Positive, sign);
        // Gives the sign the sibling index of the value, in place of the one it got by being added
        // last.
        upkeep.Transform.SiblingIndex = production.Value.Transform.SiblingIndex;
        // The indicator sits on the sign's own object and also has it as its target.
        var indicator = upkeep.Add<UiUpkeepIndicator>(i => i.m_target = upkeep);

        var output = Output(details);
        var storage = details.Column(Theme.Tight, name: "Storage");
        storage.Section(UiTextTools.Localize("base.label.storage"));
        // The collection expression runs Stock at once for each of the two resources, so both bars
        // are in the column before the text below is added. A lazy sequence would create them
        // later, and again on each pass.
        StockBar[] bars = [.. Enumerable.Range(0, resources).Select(_ => Stock(storage))];
        storage.Lines(UiTextTools.Localize("base.buildings.room_of_whole_city"), Theme.Label, lines, name: "Room");
        var safe = BuildingParts.Effect(details);
        (safe.Label.Value, safe.Picture!.Sprite) = (UiTextTools.Localize("base.label.protected"), Art.Glyph("symbol/lock"));
        string tip = UiTextTools.AddHintPrefix(UiTextTools.Localize(UiResourceBuilding.HINT_DIVINE_POWERS_KEY));
        var hint = details.Lines(tip, Theme.Label, lines, name: "Hint");
        hint.RichText = true;
        var full = details.Banner("symbol/warning", Theme.Warning, UiTextTools.Localize("base.label.store_full"), " ").Get<BannerPart>()!;
        return screen.Add<UiResourceBuilding>(r =>
        {
            r.m_production = production;
            r.m_upkeepIndicator = indicator;
            r.m_containerStorage = storage;
            r.m_storage = bars;
            r.m_productionBuilding = output;
            r.m_protectedAmount = safe;
            r.m_storageFull = full;
            r.m_hintContent = hint;
        });
    }

    static UiProductionBuilding Output(SceneObject details)
    {
        var group = details.Column(Theme.Tight, name: "Production");
        var status = group.Section(UiTextTools.Localize("base.buildings.production_and_storage"), " ").Right!;
        // Only the bar is passed on; the picture of this line stays as it is set here.
        var (_, share) = BarLine(group, "Share", "building/Palace", Theme.Gold400);
        // A separate bar from the two in the storage column, so the production group can show its
        // stock on its own.
        var stock = Stock(group);
        return group.Add<UiProductionBuilding>(p =>
        {
            p.m_status = status;
            p.m_totalProductionPerHour = share;
            p.m_totalStorage = stock;
        });
    }

    static StockBar Stock(SceneObject group)
    {
        var (picture, bar) = BarLine(group, "Stock", "resource/m_food", Theme.Turquoise400);
        // BarLine returns the picture and the bar but not their line, so the line is reached as
        // the bar's parent. Wrapping the bar in another object there would put the StockBar
        // component on the wrapper.
        return bar.Transform.Parent!.SceneObject.Add<StockBar>(s =>
        {
            s.m_icon = picture;
            s.m_bar = bar;
        });
    }

    /// <summary>
    /// The bar starts at 0 and is made flexible, while the picture has a fixed size.
    /// </summary>
    static (Image, BarPart) BarLine(SceneObject group, string name, string icon, Color color)
    {
        const float size = 40;
        var line = group.Line(Theme.Tight, name: name);
        var picture = line.Icon(icon, size);
        var bar = line.Bar(0, color);
        bar.SceneObject.Flexible();
        return (picture, bar);
    }
}

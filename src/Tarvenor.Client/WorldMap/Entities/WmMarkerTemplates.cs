/*
 * Builds the object trees of the map's signs in code and wires their parts into the fields of the
 * marker components. The four public builders all start with Marker, which makes the inactive
 * root, its canvas and a centred column, and then stack their own parts in that column. UnitMarker
 * also embeds the state row from AllianceBuildingPanel, which has an active flag of its own. The
 * builders only set up looks and references; texts start empty, to be filled on the markers later.
 */
using Tarvenor.Core.Behaviours;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.WorldMap.Marches;
using static Tarvenor.WorldMap.Entities.WmAllianceBuildingMarker.VisitorType;
using static Tarvenor.WorldMap.Entities.WmAllianceBuildingState;

namespace Tarvenor.WorldMap.Entities;

/// <summary>Builds the inactive templates of the signs above the map.</summary>
static class WmMarkerTemplates
{
    /// <summary>
    /// Half of this serves as the corner radius, 28 for a disc of 56, which turns the square box
    /// into a circle.
    /// </summary>
    const float MARCH_DISC = 56;

    static readonly Look s_strip = new(Looks.Fill(12, Theme.Night800.Faded(0.92f)));

    public static WmUnitMarker UnitMarker(WmMarkerLayer layer)
    {
        var marker = Marker<WmUnitMarker>(layer, "Plate", out var column);
        // The order of these calls is the order in the column: building state, plate, strip,
        // arrow.
        marker.m_allianceBuildingMarker = AllianceBuildingPanel(column);
        marker.m_plate = WmPlate.Build(column);
        var strip = column.Line(0, new(10, 10, 0, 0), name: "Kind");
        strip.Plate(s_strip);
        marker.m_subLabel = strip.Text("", Theme.Small);
        marker.m_arrow = column.Sign(Sign.Down, Theme.Sand100, 20).SceneObject;
        return marker;
    }

    public static WmBuildingMarker BuildingMarker(WmMarkerLayer layer)
    {
        var marker = Marker<WmBuildingMarker>(layer, "Level flag", out var column);
        marker.m_plate = WmPlate.Build(column);
        return marker;
    }

    public static WmLootEffect LootEffect(WmMarkerLayer layer)
    {
        var effect = Marker<WmLootEffect>(layer, "Loot", out var column);
        // The duration is read from the component just added, so its own default sets where both
        // curves end.
        effect.m_animation = Curve.Linear(0, 0.014f, effect.m_duration, 0.002f);
        // Fades in during the first 0.2, holds full alpha until 1.4, then fades out until the
        // duration ends. The keys stay in order only while the duration is above 1.4.
        effect.m_alpha = new(new(0, 0), new(0.2f, 1), new(1.4f, 1), new(effect.m_duration, 0));
        effect.m_canvas = column.Add<CanvasGroup>();
        effect.m_itemIcon = column.GameIcon(56);
        effect.m_customText = column.Text("", Theme.Heading, Align.MiddleCenter);
        effect.m_customText.Outline = 2.5f;
        effect.m_customText.OutlineColor = Theme.Night900;
        return effect;
    }

    public static WmMarchMarker MarchMarker(WmMarkerLayer layer)
    {
        var sign = Marker<WmMarchSign>(layer, "March", out var column);
        // With the pivot in the middle of the bottom edge, the column extends upwards from its
        // anchor, and the arrow added last stays next to that point.
        column.Rect!.Pivot = new(0.5f, 0);
        sign.m_animation = column.Add<SimpleOpenCloseAnimation>();
        var disc = column.Box("Disc").Sized(MARCH_DISC, MARCH_DISC);
        // White leaves the colour to the graphic kept in m_roundFront, so the disc can be tinted
        // without another look.
        sign.m_roundFront = disc.Plate(new(Looks.Fill(MARCH_DISC / 2, Color.White)));
        disc.Box("Ring").Plate(new(Looks.Edge(MARCH_DISC / 2, 3, Theme.Night900)));
        sign.m_icon = disc.Sign(Sign.Fight, Theme.Night900, 32);
        column.Sign(Sign.Down, Theme.Night900, 16);
        // The root carries two components: the sign, which is the WmMarker that the layer and
        // content were given to, and this one, which refers to it and is returned.
        return sign.SceneObject.Add<WmMarchMarker>(m => m.m_sign = sign);
    }

    /// <summary>A marker has a canvas of its own, so that moving it rebuilds nothing.</summary>
    /// <param name="column">Takes the marker's parts, and is as large as they are.</param>
    static T Marker<T>(WmMarkerLayer layer, string name, out SceneObject column) where T : WmMarker, new()
    {
        var root = new SceneObject(name, layer.Area, rect: true);
        // Deactivated before any component is added, so nothing on the template runs as part of an
        // active object.
        root.SetActive(false);
        root.Add<Canvas>();

        column = root.Column(2);
        column.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Vector2.Zero);
        var layout = column.Get<VerticalLayout>()!;
        layout.ChildAlign = Align.MiddleCenter;
        // Parts keep their own width instead of being stretched to the widest one; the fitter
        // below then sizes the column to them.
        layout.FillsBreadth = false;
        column.Add<SizeFitter>(f => f.Horizontal = f.Vertical = SizeFit.Preferred);
        var marker = root.Add<T>();
        marker.m_layer = layer;
        marker.m_content = column.Rect;
        return marker;
    }

    static WmAllianceBuildingMarker AllianceBuildingPanel(SceneObject parent)
    {
        var line = parent.Line(4, name: "State");
        // Hidden separately from the root, so activating a unit marker does not by itself show the
        // building state.
        line.SetActive(false);
        var panel = line.Add<WmAllianceBuildingMarker>();
        panel.m_animation = line.Add<SimpleOpenCloseAnimation>(a =>
        {
            a.m_useInitialScale = true;
            a.m_initialScale = Vector3.One;
        });
        panel.m_icon = line.Icon("alliancebuilding/m_unknown", 40);
        var bar = line.Box("Progress").Sized(128, 28);
        bar.Plate(new(Looks.Fill(4, Theme.Night900)));
        panel.m_progressFill = bar.Box("Fill").Add<Image>();
        // A filled image shows progress by the share of it that is drawn, so its rectangle can
        // stay fixed.
        panel.m_progressFill.Type = ImageType.Filled;
        panel.m_progressFill.FillMethod = FillMethod.Horizontal;
        panel.m_progressFill.PointerTarget = false;
        // Leaves a rim of 2 on each side: 124 by 24 within the bar of 128 by 28.
        panel.m_progressFill.SceneObject.Rect!.Stretch(2, 2, 2, 2);
        panel.m_remainingTime = bar.Text("", Theme.Strong, Align.MiddleCenter);
        panel.m_remainingTime.SceneObject.Rect!.Stretch();

        Color good = Theme.OnMap(Relation.Ally) * 0.7f, bad = Theme.OnMap(Relation.Hostile);
        // Rows pair a state with a visitor type, where null names no particular one. Invaded has a
        // row for each of three visitor types; Destructing has one for Invader, in the good
        // colour, ahead of its null row in the bad one. Keep the specific row first, since a
        // search that stops at the first match would otherwise end at the null row. Waiting,
        // paused and invaded states switch the timer off.
        panel.m_visualizations =
        [
            new(WaitingForConstruction, null, Icon("m_waitingForConstruction"), good, m_showTimer: false),
            new(ConstructionPaused, null, Icon("m_waitingForConstruction"), good, m_showTimer: false),
            new(Constructing, null, Icon("m_constructing"), good),
            new(Regenerating, null, Icon("m_regenerating"), good),
            new(Repairing, null, Icon("march_repair"), good),
            new(RepairingPaused, null, Icon("m_damaged"), bad, m_showTimer: false),
            new(Invaded, AllianceMember, Icon("m_invadedOwnBuilding"), bad, m_showTimer: false),
            new(Invaded, Invader, Icon("m_invadedEnemyBuilding"), good, m_showTimer: false),
            new(Invaded, Other, Icon("m_invadedNeutralBuilding"), bad, m_showTimer: false),
            new(Destructing, Invader, Icon("march_destruct"), good),
            new(Destructing, null, Icon("march_destruct"), bad),
        ];
        return panel;

        // Adds the folder, so the rows above give bare names. The result may be null, and a row
        // then has no icon.
        static Sprite? Icon(string name) => Art.Icon($"alliancebuilding/{name}");
    }
}

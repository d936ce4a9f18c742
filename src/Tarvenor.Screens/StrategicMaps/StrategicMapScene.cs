/*
 * Builds the strategic map's window in code and wires the finished objects into the fields of its
 * views. Fill first makes the picture and the switch panel and keeps them in m_picture and
 * m_switches, which the layer methods and KeepSize read. It then creates the camera data, the
 * controller that uses it, and one view per layer. A layer method puts its boxes under the
 * picture, adds a switch where the layer has one, and leaves markers that are to be copied
 * inactive.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.SceneImages;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.WorldMap.Views;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>The picture of the whole world on the sea, with its layers of markers and their switches.</summary>
[SceneBuilder("Hud.StrategicMap")]
sealed class StrategicMapScene : WindowScene
{
    const float TOP_BAR = 72, PICTURE = 1008, SWITCHES_WIDTH = 224, SELECTOR_WIDTH = 1248, MARKER = 40;

    /// <summary>
    /// Both are null until Fill has set them, so nothing that adds a layer, a switch or a
    /// fixed-size label may run earlier.
    /// </summary>
    SceneObject m_picture = null!;
    SceneObject m_switches = null!;

    protected override void Fill(SceneObject window)
    {
        window.Add<UiOpenCloseAnimator>();      // without an animation: the clouds cover its coming and going
        window.Box("Sea").Plate(Looks.Plain(StrategicMapPicture.Sea), stopsPointer: true);
        var frame = window.Box("Frame");
        frame.Rect!.Stretch(top: TOP_BAR);
        m_picture = AddPicture(frame);
        m_switches = AddSwitchPanel(frame);

        var data = window.Add<StrategicMapCameraControllerData>(d =>
        {
            d.m_image = m_picture.Rect!;
            // The world leaves the same margin free at both ends of the texture: a MARGIN of 0.1,
            // say, would put the map between 0.1 and 0.9.
            d.m_uvMapStart = new(StrategicMapPicture.MARGIN);
            d.m_uvMapEnd = new(1 - StrategicMapPicture.MARGIN);
        });
        var controller = window.Add<StrategicMapCameraController>(c =>
        {
            c.m_controllerData = data;
            c.m_snapBackDuration = 0.25f;
        });

        // Later layers are drawn over earlier ones, and take the clicks. Cities crowd around the throne.
        window.Add<StrategicMapSectorView>(FillSectors);
        window.Add<StrategicMapBeastsView>(v => FillBeasts(v, frame));
        window.Add<StrategicMapAllianceView>(FillAlliance);
        window.Add<StrategicMapPlayerView>(v => FillPlayer(v, data));
        window.Add<StrategicMapThroneWarsLocationView>(FillThrones);
        // Added last to the window, so that the fog lies over the picture, the switches and the
        // beast selector.
        controller.m_fogEffectTarget = WmFogEffect.AddTarget(window.Box("Fog"));
    }

    static SceneObject AddPicture(SceneObject frame)
    {
        var picture = frame.Box("World").Sized(PICTURE, PICTURE);
        picture.Add<Canvas>();
        var texture = AssetLoader.Instance.LoadAssetSync<Texture>(StrategicMapPicture.PATH, AssetBundleConstants.WORLDMAP_ASSET_BUNDLE);
        picture.Add<RawImage>(i => i.Texture = texture);
        return picture;
    }

    static SceneObject AddSwitchPanel(SceneObject frame)
    {
        var panel = frame.Column(Theme.Tight, new(Theme.Gap), "Layers");
        // Hangs from the frame's top left corner, one gap in and one gap down. The height of 0 is
        // only a start: the fitter below leaves the width alone and sets the height from the
        // switches.
        panel.Rect!.Hang(new(0, 1), new(0, 1), new(0, 1), new(Theme.Gap, -Theme.Gap), new(SWITCHES_WIDTH, 0));
        panel.Add<SizeFitter>(f => f.Horizontal = SizeFit.Free);
        panel.Plate(Looks.Menu, stopsPointer: true);
        panel.Add<Button>();        // a click beside the switches must not fall through to the map
        return panel;
    }

    void FillSectors(StrategicMapSectorView view)
    {
        view.m_continentsToggle = AddSwitch("base.map.layer_lands", on: true);
        view.m_sectorHeaderParent = m_picture.Box("Sectors");
        var sector = view.m_sectorHeaderParent.Box("Sector");
        // A hidden template: StrategicMapSectorView copies it for each sector and lays the copy
        // over the sector's land.
        sector.SetActive(false);
        sector.Outline(Color.White.Faded(0.3f));
        var label = AddLabel(sector, new(0.5f, 1), -Theme.Tight);
        // Only the label keeps its size. The outline must grow with the picture, or it would no
        // longer cover its sector.
        KeepSize(label);
        view.m_firstSectorMarker = sector.Add<StrategicMapSectorMarker>(m =>
        {
            m.m_sectorName = label.Text("", Theme.Small.In(Theme.Sand100));
            m.m_sectorLevel = label.Text("", Theme.Strong.In(Theme.Gold400));
        });
    }

    void FillBeasts(StrategicMapBeastsView view, SceneObject frame)
    {
        view.m_beastsToggle = AddSwitch("base.map.layer_beasts", on: false);
        var markers = m_picture.Box("Beast markers");
        var cell = markers.Box("Habitat");
        cell.SetActive(false);
        KeepSize(cell.BeastFace(Theme.Row72).SceneObject);
        view.m_beastMarkers = markers.Add<StrategicMapBeastsMarkers>(m => m.m_beastMarkerTemplate = cell);
        view.m_beastSelector = frame.BeastSelector();
        // Hung on the frame and not on the picture, so the selector stays at the middle of the
        // lower edge, apart from the markers.
        view.m_beastSelector.SceneObject.Rect!.Hang(new(0.5f, 0), new(0.5f, 0), new(0.5f, 0), new(0, Theme.Tight), new(SELECTOR_WIDTH, 96));
    }

    void FillThrones(StrategicMapThroneWarsLocationView view)
    {
        view.m_twLocationToggle = AddSwitch("base.map.layer_throne", on: true);
        view.m_twLocationMarkerParent = m_picture.Box("Throne markers");
        var marker = AddMarker<StrategicMapThroneWarsLocationMarker>(view.m_twLocationMarkerParent, "Throne marker", Sign.Crown, Theme.Gold400, out _);
        marker.m_locationName = AddCaption(marker);
        marker.SceneObject.SetActive(false);
        view.m_locationMarkerTemplate = marker;
    }

    void FillAlliance(StrategicMapAllianceView view)
    {
        view.m_allianceToggle = AddSwitch("base.label.alliance", on: true);
        view.m_allianceMembersMarkerParent = m_picture.Box("Members").Transform;
        view.m_allianceLeaderMarkerParent = m_picture.Box("Leader").Transform;
        // Unlike the city and throne markers this one is no template; it is left active and handed
        // to the view itself.
        view.m_citadelMarker = AddMarker<StrategicMapCitadelMarker>(m_picture, "Citadel", Sign.Alliance, Theme.Of(Relation.Ally), out _);
    }

    void FillPlayer(StrategicMapPlayerView view, StrategicMapCameraControllerData data)
    {
        var layer = m_picture.Box("Player");
        view.m_playerCityMarkerParent = layer.Transform;
        view.m_currentPositionMarker = AddMarker<StrategicMapPositionMarker>(layer, "Current position", Sign.Eye, Theme.Turquoise400, out _);
        var city = AddMarker<StrategicMapPlayerMarker>(layer, "City marker", Sign.House, Color.White, out var sign);
        city.m_sign = sign;
        city.m_playerName = AddCaption(city);
        // The caption's parent is the pill that AddLabel made, so the group covers the pill and
        // the name together. This relies on the text lying directly in the pill.
        city.m_label = city.m_playerName.Transform.Parent!.Add<CanvasGroup>();
        city.SceneObject.SetActive(false);
        // The template goes to the shared camera data instead of the view, which is why Fill makes
        // the data before the layers.
        data.m_playerMarkerTemplate = city;
    }

    StrategicMapUiToogle AddSwitch(string key, bool on)
    {
        var toggle = m_switches.Check(Localize(key), on);
        return toggle.Add<StrategicMapUiToogle>(t => t.m_toggle = toggle);
    }

    T AddMarker<T>(SceneObject layer, string name, Sign sign, Color color, out Image picture) where T : StrategicMapPositionMarker, new()
    {
        var marker = layer.Box(name).Sized(MARKER, MARKER);
        // A corner radius of half the size, 40 / 2 = 20, turns the square into a disc.
        marker.Plate(new(Looks.Fill(MARKER / 2, Theme.Night900), Looks.Edge(MARKER / 2, 2, Theme.Sand100)), stopsPointer: true);
        picture = marker.Sign(sign, color, size: 24);
        marker.Add<Button>();
        KeepSize(marker);
        return marker.Add<T>(m => m.m_button = marker.Add<UiButton>());
    }

    static Text AddCaption(Component marker) => AddLabel(marker.SceneObject, new(0.5f, 0), -2).Text("", Theme.Strong);

    /// <summary>A dark pill that hangs from an anchor of its parent and is as wide as what is put into it.</summary>
    static SceneObject AddLabel(SceneObject parent, Vector2 anchor, float shift)
    {
        var label = parent.Line(Theme.Tight, new(Theme.Tight, Theme.Tight, 0, 0), Align.MiddleCenter, "Label");
        // The pivot is the label's own upper edge, so shift moves that edge: with the caption's
        // anchor at the bottom and a shift of -2, the pill starts 2 below the marker. The fitter
        // replaces the width of 0, while the height stays 26, twice the corner radius of 13.
        label.Rect!.Hang(anchor, anchor, new(0.5f, 1), new(0, shift), new(0, 26));
        label.Plate(new(Looks.Fill(13, Theme.Night900.Faded(0.72f))));
        label.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        return label;
    }

    void KeepSize(SceneObject o) => o.Add<StrategicMapFixedSize>(s => s.m_picture = m_picture.Transform);
}

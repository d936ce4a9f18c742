/*
 * Puts together in code the objects for showing and choosing beasts, and fills the fields of their
 * components. BeastSelector builds a strip with a header and a scrolling window, and has
 * BeastButton put one inactive button into it as the template. BeastButton takes its picture from
 * BeastFace, and RarityColor ties a frame or the header to the colour of a rarity.
 * StrategicMapBeastsSelector.Init must run afterwards to clone the template for the beasts.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.StrategicMaps;

/// <summary>Builds the faces of beasts and the strip to choose one from.</summary>
static class BeastParts
{
    /// <summary>
    /// The face is smaller than its button so that it can grow when selected: at the default scale
    /// of 1.2 it reaches 72 of 80.
    /// </summary>
    const float BUTTON = 80, FACE = 60;

    public static StrategicMapBeastMarker BeastFace(this SceneObject parent, float size)
    {
        var face = parent.Box("Beast").Sized(size, size);
        var picture = face.Icon("item/icon_missing", size);
        var frame = face.Outline(Color.White);
        return face.Add<StrategicMapBeastMarker>(m =>
        {
            m.m_icon = picture.Transform.Parent!.Add<UiIcon>(i => i.m_image = picture);
            m.m_qualityColor = face.RarityColor(frame);
        });
    }

    public static StrategicMapBeastsSelector BeastSelector(this SceneObject parent)
    {
        var strip = parent.Line(padding: new(Theme.Gap, Theme.Gap, Theme.Tight, Theme.Tight), name: "Beast selector");
        strip.Plate(Looks.Menu, stopsPointer: true);
        strip.Add<Button>();        // a click beside the faces must not fall through to the map
        var header = strip.Lines("", Theme.Value, align: Align.MiddleLeft, name: "Beast name");
        header.SceneObject.Sized(width: 160);
        var window = strip.Box("Window").Sized(height: BUTTON).Flexible();
        window.Add<EmptyGraphic>();
        window.Add<RectMask>();
        var content = window.Line(0, name: "Content");
        // The anchors span the window's left edge and the pivot lies on the left, so the row
        // starts there and grows to the right.
        content.Rect!.Hang(Vector2.Zero, new(0, 1), new(0, 0.5f), Vector2.Zero, Vector2.Zero);
        content.Add<SizeFitter>(f => f.Vertical = SizeFit.Free);
        return strip.Add<StrategicMapBeastsSelector>(s =>
        {
            s.m_header = header;
            s.m_headerQualityColor = strip.RarityColor(header);
            s.m_beastButtonTemplate = BeastButton(content);
            s.m_scrollRect = window.Add<ScrollView>(v =>
            {
                v.Content = content.Rect;
                v.Viewport = window.Rect;
                v.Horizontal = true;
                v.Vertical = false;
            });
        });
    }

    static StrategicMapBeastsButton BeastButton(SceneObject line)
    {
        var button = line.Box("Beast button").Sized(BUTTON, BUTTON);
        // The template stays inactive; StrategicMapBeastsButton.Initialize activates each clone.
        button.SetActive(false);
        button.Add<EmptyGraphic>();
        button.Add<Button>();
        return button.Add<StrategicMapBeastsButton>(b =>
        {
            b.m_button = button.Add<UiButton>();
            b.m_selectionFrame = button.Outline(Theme.Turquoise400).SceneObject;
            b.m_face = button.BeastFace(FACE);
            // Selection scales the face alone, so the button keeps its size in the row.
            b.m_scaled = b.m_face.Transform;
        });
    }

    static UiQualityColor RarityColor(this SceneObject o, Graphic target) => o.Add<UiQualityColor>(c =>
    {
        c.m_mode = UiQualityColor.Mode.Guardian;
        c.m_targets = [target];
    });
}

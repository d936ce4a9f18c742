using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.WorldMap.Entities;

/// The pill of a marker: a coloured disc with a sign, a caption and a level.
public sealed class WmPlate : Component
{
    public const float Height = 36;

    /// The discs and borders of all styles are white in these looks and coloured by their graphics.
    static readonly Look s_face = new(Looks.Fill(Height / 2, Theme.Night800.Faded(0.92f))), s_border = new(Looks.Edge(Height / 2, 2, Color.White)),
        s_disc = new(Looks.Fill(Height / 2, Color.White));

    [Authored] Plate m_border, m_disc;
    [Authored] Image m_sign;
    [Authored] Text m_caption, m_level;

    public string Caption => m_caption.SceneObject.ActiveSelf ? m_caption.Value : "";
    public string Level => m_level.SceneObject.ActiveSelf ? m_level.Value : "";
    public Color Color => m_disc.Color;

    public static WmPlate Build(SceneObject parent)
    {
        var line = parent.Line(8, new(0, 14, 0, 0), name: "Plate").Sized(height: Height);
        line.Plate(s_face);
        var plate = line.Add<WmPlate>();
        plate.m_border = line.Box("Border").Free().Plate(s_border);
        var disc = line.Box("Disc").Sized(Height, Height);
        plate.m_disc = disc.Plate(s_disc);
        plate.m_sign = disc.Sign(Sign.Dot, Theme.Night900, 22);
        plate.m_caption = line.Text("", Theme.Strong, name: "Caption");
        plate.m_level = line.Text("", Theme.Strong.In(Theme.Gold400), name: "Level");
        return plate;
    }

    public void SetStyle(Relation relation) => SetStyle(Theme.Of(relation), relation switch
    {
        Relation.Own => Sign.Star,
        Relation.Ally => Sign.Shield,
        Relation.Hostile => Sign.Fight,
        _ => Sign.Dot,
    });

    public void SetStyle(Color color, Sign sign)
    {
        m_border.Color = m_disc.Color = color;
        m_sign.Sprite = Art.Of(sign);
    }

    /// An empty caption and a missing level take no room.
    public void SetTexts(string caption, int? level)
    {
        m_caption.Value = caption;
        m_caption.SceneObject.SetActive(caption.Length > 0);
        m_level.Value = level?.ToString(VexelCultureInfo.CurrentCulture) ?? "";
        m_level.SceneObject.SetActive(level != null);
    }
}

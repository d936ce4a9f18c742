using Tarvenor.Frame.Devices;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The pill of a marker: a coloured disc with a sign, a caption and a level.</summary>
public sealed class WmPlate : Component
{
    public const float Height = 36;
    const float GAP = 8;

    /// <summary>All styles are white in these looks and coloured by their graphics.</summary>
    static readonly Look s_face = new(Looks.Fill(Height / 2, Color.White)), s_border = new(Looks.Edge(Height / 2, 2, Color.White)),
        s_disc = new(Looks.Fill(Height / 2, Color.White));

    [Authored] Plate m_face, m_border, m_disc;
    [Authored] Image m_sign;
    [Authored] Text m_caption, m_level;

    public string Caption => m_caption.SceneObject.ActiveSelf ? m_caption.Value : "";
    public string Level => m_level.SceneObject.ActiveSelf ? m_level.Value : "";
    public Color Color => m_disc.Color;

    /// <summary>Leaves out the caption.</summary>
    public bool IsShort
    {
        get;
        set
        {
            field = value;
            m_caption.SceneObject.SetActive(!value && m_caption.Value.Length > 0);
        }
    }

    /// <summary>How much narrower a short plate is.</summary>
    public float SparedWidth => m_caption.Value.Length > 0 ? m_caption.PreferredWidth + GAP : 0;

    public static WmPlate Build(SceneObject parent)
    {
        var line = parent.Line(GAP, new(0, 14, 0, 0), name: "Plate").Sized(height: Height);
        var plate = line.Add<WmPlate>();
        plate.m_face = line.Plate(s_face);
        plate.m_border = line.Box("Border").Free().Plate(s_border);
        var disc = line.Box("Disc").Sized(Height, Height);
        plate.m_disc = disc.Plate(s_disc);
        plate.m_sign = disc.Sign(Sign.Dot, Theme.Night900, 22);
        plate.m_caption = line.Text("", Theme.Strong, name: "Caption");
        plate.m_level = line.Text("", Theme.Strong.In(Theme.Gold400), name: "Level");
        return plate;
    }

    /// <summary>The player's own things stand out by a blue plate with a white border.</summary>
    public void SetStyle(Relation relation)
    {
        SetStyle(Theme.Of(relation), relation switch
        {
            Relation.Own => Sign.Star,
            Relation.Ally => Sign.Shield,
            Relation.Hostile => Sign.Fight,
            _ => Sign.Dot,
        });
        if (relation == Relation.Own) (m_face.Color, m_border.Color) = (Theme.Of(relation).BehindText(), Color.White);
    }

    public void SetStyle(Color color, Sign sign)
    {
        m_face.Color = Theme.Night800.Faded(0.92f);
        m_border.Color = m_disc.Color = color;
        m_sign.Sprite = Art.Of(sign);
    }

    /// <summary>An empty caption and a missing level take no room.</summary>
    public void SetTexts(string caption, int? level)
    {
        m_caption.Value = caption;
        IsShort = false;
        m_level.Value = level?.ToString(VexelCultureInfo.CurrentCulture) ?? "";
        m_level.SceneObject.SetActive(level != null);
    }
}

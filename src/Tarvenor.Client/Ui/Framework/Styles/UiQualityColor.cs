using Tarvenor.Ui.Framework.Pictures;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Styles;

/// <summary>Tints graphics in the colour of a quality. Their alpha stays unchanged.</summary>
public sealed class UiQualityColor : UiBehaviour
{
    public enum Mode
    {
        Hero = 0,
        Guardian = 1,
        Ceremony = 2,
    }

    /// <summary>-1 while the targets have another colour.</summary>
    [Authored] public int m_quality = -1;
    [Authored] public Mode m_mode;
    [Authored] public Graphic[] m_targets = [];

    public void SetQuality(int quality, bool forceUpdate = false)
    {
        if (quality == m_quality && !forceUpdate) return;
        m_quality = quality;
        Paint(m_mode switch
        {
            Mode.Hero => UiGfx.GetHeroQualityColor(quality),
            Mode.Guardian => UiGfx.GetPetQualityColor(quality),
            _ => UiGfx.GetCeremonyQualityColor(quality),
        });
    }

    /// <summary>Rarities count from 1, qualities from 0.</summary>
    public void SetGuardianRarity(int rarity, bool forceUpdate = false) => SetQuality(Math.Max(0, rarity - 1), forceUpdate);

    public void SetColor(Color color)
    {
        m_quality = -1;
        Paint(color);
    }

    /// <summary>If no targets are set, the text on the same object is used.</summary>
    protected override void OnFirstFrame()
    {
        if (m_targets.Length == 0 && Get<Text>() is { } text) m_targets = [text];
    }

    void Paint(Color color)
    {
        foreach (var target in m_targets) target.Color = color with { A = target.Color.A };
    }
}

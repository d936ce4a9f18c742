using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>A hanging banner with a guardian's face. Screens place it with one of several layouts.</summary>
public sealed class UiGuardianBanner : Component
{
    /// <param name="m_scale">1 for the banner's own size.</param>
    public readonly record struct LayoutSetup(float m_scale, Vector2 m_offset);

    public static readonly Vector2 Size = new(80, 104);
    static readonly Look s_cloth = new(Looks.Fill(0, Paint.Down(Color.White.Darker(0.2f), Color.White.Darker(0.7f))));
    static readonly LayoutSetup s_default = new(1, Vector2.Zero);

    [Authored] public RectTransform? m_target;
    /// <summary>The layouts by index; any other index shows the banner as it is.</summary>
    [Authored] public LayoutSetup[] m_layoutSetups = [s_default];

    /// <summary>Hangs a new banner below the parent. Without a guardian there is none, and the answer is false.</summary>
    public static bool CreateInstance(string guardianId, out SceneObject? banner, SceneObject parent, int layout)
    {
        banner = null;
        if (guardianId == "") return false;
        banner = parent.Box("Banner");
        banner.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, Size);
        Build(banner, guardianId).ApplyLayoutSetup(layout);
        return true;
    }

    public void ApplyLayoutSetup(int index)
    {
        var setup = index >= 0 && index < m_layoutSetups.Length ? m_layoutSetups[index] : s_default;
        if (m_target == null) return;
        m_target.LocalScale = new(setup.m_scale);
        m_target.AnchoredPosition = setup.m_offset;
    }

    static UiGuardianBanner Build(SceneObject banner, string guardianId)
    {
        const float pole = 8, hem = 6;
        var cloth = banner.Box("Cloth");
        cloth.Rect!.Stretch(hem, 0, hem, 0);
        var color = cloth.GuardianColor(cloth.Plate(s_cloth));
        color.SetGuardianRarity((int)UiView.Data.GuardianDataProvider.GetGuardianRarity(guardianId), forceUpdate: true);
        var top = banner.Box("Pole");
        top.Rect!.Hang(new(0, 1), Vector2.One, new(0.5f, 1), Vector2.Zero, new(0, pole));
        top.Plate(new(Looks.Fill(4, Theme.Gold400)));
        cloth.GuardianFace(Size.X - 2 * hem).SetGuardian(guardianId);
        return banner.Add<UiGuardianBanner>(b => b.m_target = cloth.Rect);
    }
}

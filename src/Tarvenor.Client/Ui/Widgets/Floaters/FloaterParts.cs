using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Widgets.Animations;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Floaters;

/// <summary>Builds the floaters, the small buttons over the city.</summary>
public static class FloaterParts
{
    public const float WIDTH = 112;
    const float ICON = 80;
    /// <summary>How far a long caption may stand out on each side, with its dark edge. The column keeps this distance from the edge of the window.</summary>
    const float CAPTION_BESIDE = 8, CAPTION_EDGE = 5;
    /// <summary>Below the kit's limit, because "Boosts" is one long word in some languages.</summary>
    const float SMALLEST_CAPTION = 16;

    static readonly Curve s_pulse = new(new(0, 1), new(0.5f, 1.15f), new(1, 1));
    static readonly UiTextStyle s_friendsCome = new() { Color = Theme.Of(Relation.Ally) };

    /// <param name="name">The name of the object, which is not shown.</param>
    /// <param name="caption">One short word. Most floaters write it themselves.</param>
    public static T Floater<T>(this SceneObject column, string icon, string name, string caption = "") where T : UiFloater, new()
    {
        var floater = column.PictureButton(icon, name, ICON, out _, out var text);
        text.Value = caption;
        var button = floater.Get<UiButton>();
        return floater.Add<T>(f =>
        {
            f.m_button = button;
            f.m_caption = text;
        });
    }

    /// <summary>A button that is a picture with a short caption below it, which is empty at first.</summary>
    public static SceneObject PictureButton(this SceneObject parent, string icon, string name, float size, out Image picture, out Text caption)
    {
        var button = parent.Box(name).Sized(WIDTH, size + Theme.Strong.Line);
        button.Add<EmptyGraphic>();
        picture = button.Icon(icon, size);
        picture.Transform.Parent!.SceneObject.Rect!.Hang(new(0.5f, 1), new(0.5f, 1), new(0.5f, 1), Vector2.Zero, new(size));
        caption = Caption(button, line: 0);
        button.Add<Button>();
        button.Add<UiButton>();
        return button;
    }

    public static UiTimeBoostsFloater TimeBoostsFloater(this SceneObject column)
    {
        var floater = column.Floater<UiTimeBoostsFloater>("action/m_inventoryCategoryBoostChest", "Boosts");
        floater.m_styleSwitcher = StyleCaption(floater, new(AmountStyles.Plain, Selected: AmountStyles.Boosted));
        return floater;
    }

    public static UiGuardianReadyFloater GuardianReadyFloater(this SceneObject column)
    {
        var floater = column.Floater<UiGuardianReadyFloater>("item/icon_missing", "Guardian");
        var picture = floater.GetInChildren<Image>(inactive: true)!;
        floater.m_guardianImage = picture.Transform.Parent!.Add<UiIcon>(i => i.m_image = picture);
        floater.m_rarityIndicator = floater.Add<UiQualityColor>(c =>
        {
            c.m_mode = UiQualityColor.Mode.Guardian;
            c.m_targets = [floater.m_caption!];
        });
        return floater;
    }

    /// <summary>A second line hangs into the gap below, which is made wide enough for it.</summary>
    public static UiMarchesFloater MarchesFloater(this SceneObject column)
    {
        var floater = column.Floater<UiMarchesFloater>("task/March", "Marches");
        floater.m_caption!.RichText = true;
        floater.m_styleSwitcher = StyleCaption(floater, new(AmountStyles.Plain, Selected: AmountStyles.Missing, Disabled: s_friendsCome));
        var time = floater.m_premiumMarchTimeRemaining = Caption(floater.SceneObject, line: 1);
        floater.SceneObject.Sized(WIDTH, ICON + Theme.Strong.Line + Theme.Tight);
        foreach (var text in new[] { floater.m_caption, time }) text.SceneObject.Rect!.AnchoredPosition += new Vector2(0, Theme.Tight);
        floater.Add<UiAnimationConfig>(a =>
        {
            a.m_optionalTargetGameObject = time.SceneObject;
            a.m_usePosition = false;
            a.m_useAlpha = false;
            a.m_scale = s_pulse;
        });
        floater.m_scaleAnim = floater.Add<UiAnimationController>(c => c.m_autoRestart = true);
        return floater;
    }

    static Text Caption(SceneObject floater, int line)
    {
        var text = floater.Text("", Theme.Strong, Align.MiddleCenter, "Caption");
        var beyond = new Vector2(2 * (CAPTION_BESIDE - CAPTION_EDGE), Theme.Strong.Line);
        text.SceneObject.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f), new(0, (0.5f - line) * Theme.Strong.Line), beyond);
        (text.Outline, text.OutlineColor) = (6f, Theme.Night900);
        (text.BestFit, text.MinSize) = (true, SMALLEST_CAPTION);
        return text;
    }

    static UiStyleSwitcher StyleCaption(UiFloater floater, UiStyleSelector.Styles styles)
    {
        var selector = floater.Add<UiStyleSelector>(s =>
        {
            s.m_target = floater.m_caption!.Skin();
            s.m_styles = styles;
        });
        return floater.Add<UiStyleSwitcher>(s => s.m_selectors = [selector]);
    }
}

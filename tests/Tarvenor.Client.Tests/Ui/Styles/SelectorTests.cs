/*
 * Checks the components that pick a style, a sprite, a colour or a visible group from a state, a
 * number, a button kind or a rarity. Most tests add a selector to the one shared skin, fill in its
 * fields in the callback of Add, and then set the state on the selector or on a switcher that
 * passes it on. Shown then tells by name which style reached the skin.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Vocabulary;
using static Tarvenor.Vocabulary.UiStyleType;

namespace Tarvenor.Client.Tests.Ui.Styles;

public sealed class SelectorTests : IDisposable
{
    readonly WidgetRig _rig = new();
    /// <summary>
    /// The names serve only to tell the styles apart in Shown.
    /// </summary>
    readonly UiImageStyle _a = new() { Name = "a" }, _b = new() { Name = "b" }, _c = new() { Name = "c" };
    readonly UiSkin _skin;

    public SelectorTests() => _skin = _rig.Canvas.Box("Part").Add<UiSkin>();
    public void Dispose() => _rig.Dispose();

    string? Shown => _skin.m_style?.Name;

    /// <summary>
    /// Selected has no style here, so Selected | Disabled moves on to b. Disabled goes before
    /// Boosted, and Default is used only when no other state in the mask has a style.
    /// </summary>
    [Theory]
    [InlineData(Default, "a")]
    [InlineData(Selected, "a")]                     // has no style of its own
    [InlineData(Selected | Disabled, "b")]
    [InlineData(Disabled | Boosted, "b")]
    [InlineData(Default | Boosted, "c")]
    public void A_switcher_dresses_all_below_it_for_the_first_state_that_has_a_style(UiStyleType state, string shown)
    {
        _skin.Add<UiStyleSelector>(s =>
        {
            s.m_target = _skin;
            s.m_styles = new(_a, Disabled: _b, Boosted: _c);
        });
        var mark = _rig.Canvas.Box("Mark");
        _rig.Canvas.Add<UiStyleSwitcher>(s =>
        {
            // The switcher is never given the selector, so it has to find it among the children of
            // the canvas.
            s.m_fillWithChildren = true;
            s.m_enabledGameObjects = [mark];
        }).SetStyleWithMask(state);
        Assert.Equal((shown, !state.HasFlag(Disabled)), (Shown, mark.ActiveSelf));
    }

    [Fact]
    public void Another_style_for_the_present_state_is_shown_and_one_that_is_shown_anyway_is_not_stored()
    {
        var selector = _skin.Add<UiStyleSelector>(s =>
        {
            s.m_additionalTargets = [_skin];
            s.m_styles = new(_a);
        });
        selector.SetType(Default | Selected);
        // Selected already shows a through the default, so this call must store nothing. Had it
        // stored a, the new default b on the next line would stay hidden.
        selector.SetSelectedStyle(_a);
        selector.SetDefaultStyle(_b);
        Assert.Equal("b", Shown);
        // The present state includes Selected, so c must appear without another SetType.
        selector.SetSelectedStyle(_c);
        Assert.Equal("c", Shown);
    }

    [Theory]
    [InlineData(1, "b")]
    [InlineData(5, "a")]
    [InlineData(-1, "a")]
    public void A_number_chooses_one_style_and_one_group(int number, string shown)
    {
        SceneObject first = _rig.Canvas.Box("First"), shared = _rig.Canvas.Box("Shared");
        // The shared object is in groups 1 and 2. For number 1 it must stay visible, although
        // group 2, which also holds it, is not chosen.
        var groups = _skin.Add<UiVisibilitySelector>(s => s.m_visibilityEntries = [[first], [shared], [shared]]);
        var styles = _skin.Add<UiStyleSelectorEx>(s =>
        {
            s.m_target = _skin;
            s.m_styles = [_a, _b, _c];
        });
        _skin.Add<UiStyleSwitcherEx>(s =>
        {
            s.m_visibilitySelector = groups;
            s.m_styleSelectors = [styles];
        }).SetType(number);
        // Numbers outside the list, such as 5 and -1, fall back to the first style but show no
        // group, not even group 0.
        Assert.Equal((shown, false, number == 1), (Shown, first.ActiveSelf, shared.ActiveSelf));
    }

    [Theory]
    [InlineData(StyleA, "a")]
    [InlineData(StyleA | Selected, "b")]
    [InlineData(Selected, "c")]
    public void A_listed_state_must_be_met_exactly_and_the_last_style_stands_for_the_rest(UiStyleType state, string shown)
    {
        _skin.Add<UiExtensibleStyleSelector>(s =>
        {
            s.m_targets = [_skin];
            // Selected alone is part of the second entry but equals none, so it gets c from the
            // last entry, whose own state StyleD plays no role.
            s.m_styles = [new(StyleA, _a), new(StyleA | Selected, _b), new(StyleD, _c)];
        }).SetType(state);
        Assert.Equal(shown, Shown);
    }

    [Fact]
    public void A_state_without_a_picture_follows_the_default_one()
    {
        var image = _skin.Add<Image>();
        Sprite? open = Art.Of(Sign.Up), closed = Art.Of(Sign.Down);
        var selector = _skin.Add<UiSpriteSelector>(s =>
        {
            s.m_target = image;
            s.m_sprites = new(null, Disabled: closed);
        });
        selector.SetType(Selected);
        // Selected has no sprite of its own, so replacing the default must change the image at
        // once.
        selector.SetDefaultSprite(open);
        Assert.Equal(open!.Name, image.Sprite!.Name);
        selector.SetType(Selected | Disabled);
        Assert.Same(closed, image.Sprite);
    }

    [Fact]
    public void What_stands_on_a_button_follows_its_kind_and_goes_grey_with_it()
    {
        var button = _rig.Canvas.Button(ButtonKind.Green, "Train");
        var switcher = button.Add<UiStyleSwitcher>();
        var selector = button.Add<UiButtonTypeSelector>(s =>
        {
            // Both entries dress the same skin, so the one for Green must not overwrite what Red
            // has set.
            s.m_additionalEnabledStyles = [new(ButtonKind.Red, _a, _skin), new(ButtonKind.Green, _b, _skin)];
            s.m_additionalGreyOutStyles = [new(ButtonKind.Red, _c, _skin)];
            s.m_greyOutStyleSwitcher = switcher;
        });
        selector.SetType(ButtonKind.Red);
        Assert.Equal(("a", ButtonKind.Red), (Shown, button.Kind));
        // Greying out takes the style from the second list, disables the switcher and recolours
        // the caption, while the kind stays Red.
        selector.GreyedOut = true;
        Assert.Equal(("c", true, Theme.DisabledCaption), (Shown, switcher.Disabled, button.Caption!.Color));
    }

    [Fact]
    public void A_rarity_paints_a_part_and_leaves_it_as_clear_as_it_was()
    {
        // The colour starts half transparent. The rarity must replace black but keep the alpha of
        // 0.5.
        var image = _skin.Add<Image>(i => i.Color = Color.Black.Faded(0.5f));
        image.Add<UiQualityColor>(c =>
        {
            c.m_mode = UiQualityColor.Mode.Guardian;
            c.m_targets = [image];
        }).SetGuardianRarity(0);
        Assert.Equal(Theme.Of(UiRarity.Common).Faded(0.5f), image.Color);
    }

    [Fact]
    public void A_section_that_somebody_else_has_hidden_is_not_folded_by_a_click()
    {
        var button = _rig.Canvas.Button(ButtonKind.DarkBlue, "Fold").Add<UiButton>();
        var toggle = button.Add<UiVisibilityToggle>(t =>
        {
            t.m_button = button;
            t.m_target = _skin.SceneObject;
        });
        List<bool> told = [];
        toggle.OnToggleStateChanged += told.Add;
        _rig.Rig.Step();
        button.PerformClick();
        Assert.False(_skin.SceneObject.ActiveSelf);
        button.PerformClick();
        // The section is hidden behind the toggle's back. The next click must go by what is really
        // visible and report true. A toggle that trusted its own last state would report false.
        _skin.SceneObject.SetActive(false);
        button.PerformClick();
        Assert.Equal([false, true, true], told);
    }
}

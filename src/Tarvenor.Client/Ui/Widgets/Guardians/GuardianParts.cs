/*
 * Extension methods that assemble guardian widgets in code: they add child objects to a parent,
 * place them, and hand the resulting texts, images and objects to the fields of the component that
 * updates them later. GuardianCard is the largest assembly. It puts GuardianPortrait into a new
 * box and gives the returned image three decorators, so one Apply on that image updates the whole
 * card. Until then the widgets hold no guardian.
 */
using Tarvenor.Rules.Tables;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Styles;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Widgets.Guardians;

/// <summary>Builds the cards of guardians, and their parts.</summary>
public static class GuardianParts
{
    /// <summary>
    /// STRIP is both the height of the strip at the lower end and the foot that GuardianCard keeps
    /// free below the face, so the two change together.
    /// </summary>
    const float EDGE = 3, STRIP = 32, SIGN = 32, TAG = 28;
    /// <summary>A face's sprite has a wide clear margin.</summary>
    const float FACE_SCALE = 1.3f;

    /// <summary>
    /// White and its darker shades, because GuardianPortrait passes this plate and the edge to
    /// GuardianColor, which colours them by rarity.
    /// </summary>
    static readonly Look s_face = new(Looks.Fill(12, Paint.Down(Color.White.Darker(0.25f), Color.White.Darker(0.75f))));
    static readonly Look s_edge = new(Looks.Edge(12, EDGE, Color.White));
    static readonly Look s_strip = new(Looks.Fill(10, Theme.Night900.Faded(0.78f)));
    static readonly Look s_chosen = new(Looks.Edge(16, EDGE, Theme.Turquoise400));

    /// <summary>One star for each evolution that any guardian can reach.</summary>
    public static UiGuardianEvolution Stars(this SceneObject parent, float size = Theme.SmallSign)
    {
        // Evolution 0 already is one star, so the row needs one more place than the highest
        // evolution.
        const int count = GuardianTable.HIGHEST_EVOLUTION + 1;
        var row = parent.Box("Stars").Sized(size * count, size);
        var filled = new SceneObject[count];
        var empty = new SceneObject[count];
        for (int i = 0; i < count; i++)
        {
            // The empty star is made before the filled one at the same place, which keeps it below
            // when m_alwaysShowLockedStars leaves both visible.
            empty[i] = Star(i, Sign.StarEmpty, Theme.Mist400);
            filled[i] = Star(i, Sign.Star, Theme.Gold400);
        }
        // Both arrays must have the same length and order, because UiGuardianEvolution uses one
        // index for both.
        return row.Add<UiGuardianEvolution>(stars => (stars.m_unlocked, stars.m_locked) = (filled, empty));

        SceneObject Star(int place, Sign sign, Color color)
        {
            var star = row.Sign(sign, color, size).SceneObject;
            // Places count from the left edge: with a size of 20, star 2 begins at 40.
            star.Rect!.Hang(new(0, 0.5f), new(0, 0.5f), new(0, 0.5f), new(place * size, 0), new(size));
            return star;
        }
    }

    public static void Show(this UiGuardianEvolution stars, int maximum, int evolution)
    {
        // The maximum goes first because it limits the evolution. If a row with maximum 2 were
        // reused for evolution 3 of 4 in the other order, the 3 would be cut to 2 and stay there.
        stars.MaxEvolution = maximum;
        stars.EvolutionLevel = evolution;
    }

    /// <summary>Colours the graphics by the rarity of a guardian.</summary>
    public static UiQualityColor GuardianColor(this SceneObject o, params Graphic[] targets) => o.Add<UiQualityColor>(color =>
    {
        color.m_mode = UiQualityColor.Mode.Guardian;
        color.m_targets = targets;
    });

    /// <summary>A small card: the face, the level or the missing material below it, and signs for everything special.</summary>
    /// <param name="chosen">The frame of a chosen card, which the owner switches on.</param>
    public static UiGuardianImage GuardianCard(this SceneObject parent, Vector2 size, out SceneObject chosen)
    {
        var card = parent.Box("Guardian card").Sized(size.X, size.Y);
        var image = card.GuardianPortrait(size, foot: STRIP);
        // The image's Apply runs its own OnApply and then these three, in this order. A decorator
        // that is missing here is never updated with the card.
        image.m_decorators = [card.LevelStrip(), card.StateSigns(), card.CityGuardianSign()];
        chosen = card.Box("Chosen");
        // Negative margins let the frame reach 4 beyond the card on each side.
        chosen.Rect!.Stretch(-4, -4, -4, -4);
        chosen.Plate(s_chosen);
        chosen.SetActive(false);
        return image;
    }

    /// <summary>The face alone, in the middle of the object.</summary>
    public static UiGuardianIcon GuardianFace(this SceneObject o, float size)
    {
        var background = Picture(o, "Background", new(size));
        var face = Picture(o, "Face", new(size * FACE_SCALE));
        return o.Add<UiGuardianIcon>(icon => (icon.m_background, icon.m_face) = (background, face));
    }

    /// <summary>The face on the colour of its rarity. It fills the object, which must be as large as the size says.</summary>
    /// <param name="foot">The height of what covers the lower end, so that the face stays above it.</param>
    public static UiGuardianImage GuardianPortrait(this SceneObject o, Vector2 size, float foot = 0)
    {
        // The smaller side of the free area counts, less the edge on both sides, and is then
        // enlarged for the sprite's clear margin. A card of 100 by 140 with a foot of 32 gives
        // min(100, 108) - 6 = 94, times 1.3 = 122.2.
        float face = (Math.Min(size.X, size.Y - foot) - 2 * EDGE) * FACE_SCALE;
        var plate = o.Plate(s_face);
        var background = Picture(o, "Background", size - new Vector2(2 * EDGE));
        var picture = Picture(o, "Face", new(face));
        // Half the foot upwards is the middle of the area above it: 16 for a foot of 32.
        picture.SceneObject.Rect!.AnchoredPosition = new(0, foot / 2);
        var edge = o.Box("Edge").Plate(s_edge);
        var icon = o.Add<UiGuardianIcon>(i => (i.m_background, i.m_face) = (background, picture));
        return o.Add<UiGuardianImage>(i =>
        {
            // UiGuardianImage uses the icon and the colour without a null check, so both must be
            // set before the first Apply.
            i.m_guardianIcon = icon;
            i.m_qualityColor = o.GuardianColor(plate, edge);
            i.m_capturedColor = Theme.Accents["Hostile"];
        });
    }

    static Image Picture(SceneObject o, string name, Vector2 size)
    {
        var picture = o.Box(name);
        picture.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, size);
        // There is no sprite yet, so the image starts disabled. UiGuardianIcon later shows the
        // loaded pictures in it.
        return picture.Add<Image>(i => (i.PreserveAspect, i.PointerTarget, i.Enabled) = (true, false, false));
    }

    static UiGuardianCardBaseInfoDecorator LevelStrip(this SceneObject card)
    {
        var strip = Strip(card, "Level");
        var level = strip.Text("", Theme.Strong, Align.MiddleCenter, "Level");
        level.SceneObject.Rect!.Stretch();
        // The other fields stay null, and the decorator skips them.
        return strip.Add<UiGuardianCardBaseInfoDecorator>(info => (info.m_level, info.m_namesLevel) = (level, true));
    }

    static UiGuardianStateOverlaysDecorator StateSigns(this SceneObject card)
    {
        var signs = card.Box("State");
        var locked = signs.Box("Not summoned");
        Corner(locked, "symbol/lock");
        // The material strip is a child of the lock's box and lies exactly where the level strip
        // is. It is therefore seen only while the box is active, when the level text is hidden.
        var material = Strip(locked, "Material");
        var bar = material.Bar(0, Theme.Sky);
        bar.SceneObject.Rect!.Stretch();
        var amount = material.Add<UiGuardianMaterialDecorator>(m => (m.m_bar, m.m_ownedMaterial) = (bar, bar.Caption!));

        var tag = signs.Box("Ready");
        // Stands directly on the strip: from 35 to 63 above the card's lower edge, and 3 in from
        // either side.
        tag.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, STRIP + EDGE), new(-2 * EDGE, TAG));
        tag.Plate(Looks.Plain(Theme.Face(ButtonKind.Green)));
        var words = tag.Text("", Theme.Strong.In(Color.White), Align.MiddleCenter, "Words");
        words.SceneObject.Rect!.Stretch(4, 0, 4, 0);
        return signs.Add<UiGuardianStateOverlaysDecorator>(state =>
        {
            // These signs and the lock share the top right corner. The state switches on at most
            // one of dead, captured and lock; the march is asked for separately.
            state.m_deadIndicator = Corner(signs, "guardianstate/Sacrificed");
            state.m_capturedIndicator = Corner(signs, "guardianstate/Captured");
            state.m_onMarchIndicator = Corner(signs, "task/March");
            state.m_notSummonedIndicator = locked;
            state.m_canSummonOrEvolveBanner = tag;
            state.m_summonOrEvolveText = words;
            state.m_allowShowMarch = true;
            // The material amount is a child of this decorator, not of the image, so it is applied
            // right after the state.
            state.m_decorators = [amount];
        });
    }

    static UiCityGuardianBookmarkDecorator CityGuardianSign(this SceneObject card)
    {
        var sign = card.Box("City guardian");
        sign.Rect!.Hang(new(0, 1), new(0, 1), new(0, 1), new(-6, 6), new(SIGN));
        sign.Plate(new(Looks.Fill(16, Theme.Night900), Looks.Edge(16, 2, Theme.Gold400)));
        var crown = sign.Sign(Sign.Crown, Theme.Gold400, 20);
        crown.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(20));
        // The decorator sits on the sign's own object, because that is the object it switches on
        // and off.
        return sign.Add<UiCityGuardianBookmarkDecorator>();
    }

    static SceneObject Strip(SceneObject o, string name)
    {
        var strip = o.Box(name);
        strip.Rect!.Hang(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, EDGE), new(-2 * EDGE, STRIP));
        strip.Plate(s_strip);
        return strip;
    }

    static SceneObject Corner(SceneObject o, string icon)
    {
        // The object to place and to switch is the parent of the returned icon, so callers get
        // that one.
        var sign = o.Icon(icon, SIGN).Transform.Parent!.SceneObject;
        sign.Rect!.Hang(Vector2.One, Vector2.One, Vector2.One, new(6, 6), new(SIGN));
        return sign;
    }
}

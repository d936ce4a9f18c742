/*
 * Extends scene objects and texts with pieces for alliance pages: the emblem, values of an
 * alliance or a member, rows with such values, and the rank picture. Each method adds a component
 * and sets its fields, directly or through Value. It returns that component, so the caller can
 * still adjust it.
 */
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Widgets.Values;
using Paint = Tarvenor.Ui.Framework.Kit.Paint;

namespace Tarvenor.Ui.Screens.Alliances;

/// <summary>Builds what the pages about alliances share.</summary>
static class AllianceParts
{
    public const float EMBLEM = 56;

    /// <summary>Grey, because the emblem colours it.</summary>
    static readonly Look s_emblem = new(
        Looks.Fill(12, Paint.Down(Color.White.Darker(0.5f), Color.White.Darker(0.78f))), Looks.Edge(12, 3, Color.White.Darker(0.1f)));

    /// <summary>
    /// Plate and sign get neutral colours and a default picture, which AllianceEmblem.Show replaces
    /// once it is called with an id.
    /// </summary>
    public static AllianceEmblem Emblem(this SceneObject parent, float size)
    {
        const float share = 0.64f;
        var box = parent.Box("Emblem").Sized(size, size);
        var plate = box.Plate(s_emblem);
        var sign = box.Sign(Sign.Alliance, Color.White, size * share);
        // Centred in the box at a fixed size. At EMBLEM, 56, the sign's edge is 56 * 0.64, or
        // about 36.
        sign.SceneObject.Rect!.Hang(new(0.5f), new(0.5f), new(0.5f), Vector2.Zero, new(size * share));
        return box.Add<AllianceEmblem>(emblem => (emblem.m_plate, emblem.m_sign) = (plate, sign));
    }

    /// <summary>
    /// The text gets no wording here; the added component carries the kind of value and what goes
    /// before and after it.
    /// </summary>
    public static UiAllianceValue Value(this Text text, UiAllianceValueBase.DataType type, string prefix = "", string suffix = "") =>
        text.Add<UiAllianceValue>(value =>
        {
            value.m_dataType = type;
            value.m_optionalValuePrefix = prefix;
            value.m_optionalValueSuffix = suffix;
        });

    /// <summary>
    /// The counterpart of Value for a member, with a prefix but no suffix.
    /// </summary>
    public static UiAllianceMemberValue MemberValue(this Text text, UiAllianceValueBase.DataType type, string prefix = "") =>
        text.Add<UiAllianceMemberValue>(value => (value.m_dataType, value.m_optionalValuePrefix) = (type, prefix));

    /// <summary>A row with a name, and an alliance's value at its end.</summary>
    public static UiAllianceValue AllianceStat(this SceneObject parent, string name, string icon, UiAllianceValueBase.DataType type) =>
        parent.Stat(name, "", icon).Value.Value(type);

    public static UiAllianceRankImage RankImage(this SceneObject parent)
    {
        // The crown is only the first picture. The component sits on the same object as the image
        // it gets as its target.
        var image = parent.Sign(Sign.Crown, Theme.Gold400);
        return image.Add<UiAllianceRankImage>(rank =>
        {
            rank.m_targetImage = image;
            rank.m_sprites = [Art.Of(Sign.Dot), Art.Of(Sign.Gem), Art.Of(Sign.Shield), Art.Of(Sign.Star), Art.Of(Sign.Crown)];
        });
    }
}

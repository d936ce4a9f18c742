namespace Tarvenor.Content.Figures.Bodies;

/// The colours of one kind of figure as "#RRGGBB". <paramref name="Dark"/> is for manes, horns and leaves.
sealed record Palette(string Skin, string Belly, string Dark, string Cloth, string Glow, string Eye)
{
    /// What glows on a guardian tells its type.
    public const string Assassin = "#FF4F78", Healer = "#4FE070", Siege = "#FF6A35", Underworld = "#9468FF",
        Fire = "#FF7A1E", Ice = "#4FD2FF", Earth = "#FFB52E", Thunder = "#FFC62E";
}

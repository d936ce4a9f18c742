namespace Tarvenor.Content.Figures.Bodies;

/// <summary>The colours of a figure as "#RRGGBB". <paramref name="Dark"/> is used for manes, horns and leaves.</summary>
sealed record Palette(string Skin, string Belly, string Dark, string Cloth, string Glow, string Eye)
{
    /// <summary>The colour of glowing parts depends on the guardian's type.</summary>
    public const string Assassin = "#FF4F78", Healer = "#4FE070", Siege = "#FF6A35", Underworld = "#9468FF",
        Fire = "#FF7A1E", Ice = "#4FD2FF", Earth = "#FFB52E", Thunder = "#FFC62E";
}

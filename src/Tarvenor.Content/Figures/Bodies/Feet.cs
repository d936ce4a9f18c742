namespace Tarvenor.Content.Figures.Bodies;

enum Feet
{
    Paws,
    Hooves,
    /// <summary>Straight, thick legs with toenails.</summary>
    Columns,
}

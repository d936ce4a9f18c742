namespace Tarvenor.Content.Figures.Bodies;

enum Feet
{
    Paws,
    Hooves,
    /// Straight, thick legs with toenails.
    Columns,
}

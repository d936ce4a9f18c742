namespace Tarvenor.Server.Services.Battles;

/// Finds the garrison of any city.
sealed class Garrisons(IReadOnlyList<IGarrisonBook> books)
{
    public IGarrisonBook BookOf(long owner) => books.First(book => book.Knows(owner));
}

namespace Tarvenor.Server.Services.Battles;

/// <summary>Finds the garrison of a player's or a bot's city.</summary>
sealed class Garrisons(IReadOnlyList<IGarrisonBook> books)
{
    public IGarrisonBook BookOf(long owner) => books.First(book => book.Knows(owner));
}

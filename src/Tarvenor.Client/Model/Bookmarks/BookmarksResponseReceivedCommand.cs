/*
 * Applies the answer about one bookmark to the model. New and edited ones take the same way,
 * because `AddOrReplace` tells them apart by id.
 */
namespace Tarvenor.Model.Bookmarks;

/// <summary>Stores or removes one bookmark.</summary>
public sealed class BookmarksResponseReceivedCommand : ServerChangeCommand
{
    [Inject] public Resp.Bookmark Bookmark { get; set; }
    [Inject] public BookmarksModel BookmarksModel { get; set; }

    protected override void Save() => BookmarksModel.AddOrReplace(Bookmark);
    protected override void Delete() => BookmarksModel.Delete(Bookmark.id);
}

using Tarvenor.Ui.Framework.Kit;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>The portraits by their ids, which begin at 1.</summary>
static class PlayerProfileImageMapping
{
    /// <summary>All that the content has, for servers that do not tell which ones players may choose.</summary>
    public static IEnumerable<int> AllImageIds => Enumerable.Range(1, int.MaxValue - 1).TakeWhile(id => BuiltIn.Load<Sprite>($"faces/{NameOf(id)}") != null);

    /// <summary>The first portrait stands for unknown ids.</summary>
    public static Sprite? GetImageForAvatar(int id) => Art.Face(NameOf(id));

    static string NameOf(int id) => $"avatar_{id}";
}

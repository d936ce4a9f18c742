using Tarvenor.Server.Core;

namespace Tarvenor.Server.Tests.Core;

/// <summary>Makes SQLite itself return the error "disk is full": each commit requires new pages, and the file must not grow.</summary>
static class FullDisk
{
    public static Task Begin(LocalServer server) => Run(server, """
        CREATE TABLE IF NOT EXISTS ballast (bytes);
        CREATE TRIGGER fill AFTER UPDATE ON meta BEGIN INSERT INTO ballast VALUES (zeroblob(1000000)); END;
        PRAGMA max_page_count = 1
        """);

    public static Task End(LocalServer server) => Run(server, "PRAGMA max_page_count = 1000000; DROP TRIGGER fill");

    static Task<bool> Run(LocalServer server, string sql) => server.Run(world =>
    {
        world.Database.Run(sql);
        return true;
    });
}

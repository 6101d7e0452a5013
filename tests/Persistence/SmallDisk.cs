using System.Diagnostics;
using System.Runtime.Versioning;

namespace Tests.Persistence;

/// <summary>
/// A disk of half a million bytes in place of a folder. Only an administrator can mount one; for others a locked folder
/// and the device that is always full do.
/// </summary>
[UnsupportedOSPlatform("windows")]
sealed class SmallDisk : IDisposable
{
    const UnixFileMode Locked = UnixFileMode.UserRead | UnixFileMode.UserExecute, Open = Locked | UnixFileMode.UserWrite;

    readonly string folder;
    readonly bool isMounted = Environment.IsPrivilegedProcess;

    public SmallDisk(string folder)
    {
        this.folder = folder;
        if (isMounted) Run("mount", "-t", "tmpfs", "-o", "size=512k", "tormalyn-test", folder);
    }

    string Ballast => Path.Combine(folder, "ballast");

    public void Fill()
    {
        if (isMounted)
        {
            using var file = File.Create(Ballast, 1);
            try { while (true) file.Write(new byte[4096]); }
            catch (IOException) { return; }
        }
        foreach (string file in Directory.GetFiles(folder)) File.CreateSymbolicLink(file + ".new", "/dev/full");
        File.SetUnixFileMode(folder, Locked);
    }

    public void Empty()
    {
        if (isMounted) File.Delete(Ballast);
        else
        {
            File.SetUnixFileMode(folder, Open);
            foreach (string link in Directory.GetFiles(folder, "*.new")) File.Delete(link);
        }
    }

    public void Lock()
    {
        if (isMounted) Run("mount", "-o", "remount,ro", folder);
        else File.SetUnixFileMode(folder, Locked);
    }

    public void Unlock()
    {
        if (isMounted) Run("mount", "-o", "remount,rw", folder);
        else File.SetUnixFileMode(folder, Open);
    }

    public void Dispose()
    {
        if (isMounted) Run("umount", folder);
        else File.SetUnixFileMode(folder, Open);
    }

    static void Run(string command, params string[] arguments)
    {
        using var process = Process.Start(command, arguments);
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
    }
}

sealed class SmallDiskTheoryAttribute : TheoryAttribute
{
    public SmallDiskTheoryAttribute()
    {
        if (!OperatingSystem.IsLinux()) Skip = "Only Linux has a small disk to lend.";
    }
}

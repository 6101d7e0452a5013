using System.Diagnostics;
using System.Runtime.Versioning;

namespace Tests.Persistence;

/// <summary>
/// Simulates a full or read-only disk. With root permissions, a disk of 512 KB is mounted at the folder. Otherwise the
/// folder's permissions change, and new files are linked to /dev/full, which refuses all data.
/// </summary>
[UnsupportedOSPlatform("windows")]
sealed class SmallDisk : IDisposable
{
    const UnixFileMode readOnly = UnixFileMode.UserRead | UnixFileMode.UserExecute;
    const UnixFileMode writable = readOnly | UnixFileMode.UserWrite;

    readonly string folder;
    readonly bool isMounted = Environment.IsPrivilegedProcess;

    public SmallDisk(string folder)
    {
        this.folder = folder;
        if (isMounted) Run("mount", "-t", "tmpfs", "-o", "size=512k", "tormalyn-test", folder);
    }

    string LargeFile => Path.Combine(folder, "large-file");

    public void Fill()
    {
        if (isMounted)
        {
            using var file = File.Create(LargeFile, 1);
            try
            {
                while (true) file.Write(new byte[4096]);
            }
            catch (IOException)
            {
                return;
            }
        }

        foreach (string file in Directory.GetFiles(folder)) File.CreateSymbolicLink(file + ".new", "/dev/full");
        File.SetUnixFileMode(folder, readOnly);
    }

    public void Empty()
    {
        if (isMounted)
        {
            File.Delete(LargeFile);
        }
        else
        {
            File.SetUnixFileMode(folder, writable);
            foreach (string link in Directory.GetFiles(folder, "*.new")) File.Delete(link);
        }
    }

    public void Lock()
    {
        if (isMounted) Run("mount", "-o", "remount,ro", folder);
        else File.SetUnixFileMode(folder, readOnly);
    }

    public void Unlock()
    {
        if (isMounted) Run("mount", "-o", "remount,rw", folder);
        else File.SetUnixFileMode(folder, writable);
    }

    public void Dispose()
    {
        if (isMounted) Run("umount", folder);
        else File.SetUnixFileMode(folder, writable);
    }

    static void Run(string command, params string[] arguments)
    {
        using var process = Process.Start(command, arguments);
        process.WaitForExit();
        Assert.Equal(0, process.ExitCode);
    }
}

/// <summary>
/// A theory that needs a <see cref="SmallDisk"/>, so it runs only on Linux, and not in containers that have root
/// permissions but can't mount disks.
/// </summary>
sealed class SmallDiskTheoryAttribute : TheoryAttribute
{
    public SmallDiskTheoryAttribute()
    {
        if (!OperatingSystem.IsLinux())
        {
            Skip = "This test simulates a full disk, which is only supported on Linux.";
        }
        else if (Environment.IsPrivilegedProcess && !CanMountDisks())
        {
            Skip = "This test mounts a small disk, which this container doesn't allow.";
        }
    }

    static bool CanMountDisks()
    {
        const ulong systemAdministration = 1 << 21;
        string capabilities = File.ReadLines("/proc/self/status").Single(line => line.StartsWith("CapEff:"));
        return (Convert.ToUInt64(capabilities.Split('\t')[1], 16) & systemAdministration) != 0;
    }
}

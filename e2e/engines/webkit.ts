import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { Builder, Capabilities, type WebElement } from 'selenium-webdriver';
import { DriverService } from 'selenium-webdriver/remote';
import { findProgram } from '../../scripts/findProgram';
import { type Browser, PHONE } from './Visitor';

/** The engine of every browser on an iPhone, as Linux has it. Nothing where it is not installed. */
export async function startWebKit(): Promise<Browser | undefined> {
  const driver = findProgram('WebKitWebDriver');
  const screenServer = findProgram('Xvfb');
  if (!driver || !screenServer) return undefined;

  // It knows no headless mode, so it gets a screen that nobody sees.
  const screen = spawn(screenServer, ['-displayfd', '1'], { stdio: ['ignore', 'pipe', 'ignore'] });
  const [display] = await once(screen.stdout, 'data');
  const service = new DriverService.Builder(driver)
    .setLoopback(true)
    .setEnvironment({ ...process.env, DISPLAY: `:${String(display).trim()}`, GDK_BACKEND: 'x11' })
    .build();
  const page = await new Builder()
    .usingServer(await service.start())
    .withCapabilities(new Capabilities({ browserName: 'MiniBrowser' }))
    .build();
  await page
    .manage()
    .window()
    .setRect({ x: 0, y: 0, ...PHONE });
  return {
    open: (address) => page.get(address),
    // Its new tabs stay in the background, where nothing moves.
    openTab: () => page.switchTo().newWindow('window'),
    goBack: () => page.navigate().back(),
    async find(choose, name) {
      const element = await page.executeScript<WebElement | null>(choose, name);
      return element ? { click: () => element.click(), type: (text) => element.sendKeys(text) } : undefined;
    },
    read: () => page.executeScript('return document.body.innerText'),
    async close() {
      await page.quit();
      await service.kill();
      screen.kill();
    },
  };
}
